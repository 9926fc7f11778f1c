import { listeners } from '../listeners';

/** A finger or mouse comes down somewhere in the app. */
export const touchStarts = listeners();
