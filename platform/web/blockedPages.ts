import { listeners } from '../listeners';

/** Is called for each page that the browser has blocked. */
export const blockedPages = listeners<[address: string]>();
