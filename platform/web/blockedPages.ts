import { listeners } from '../listeners';

/** Hears of each page that the browser has blocked, with the call that opens it from a press. */
export const blockedPages = listeners<[open: () => void]>();
