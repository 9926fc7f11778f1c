import { listeners } from '../listeners';

/** Is called for each page that the browser has blocked, with what opens it from a press. */
export const blockedPages = listeners<[open: () => void]>();
