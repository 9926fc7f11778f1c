import type { Push } from './push.types';

/** The browser's form: it has the token that a test gives it. */
export const browserPush = { token: '' };

export const push: Push = { token: () => Promise.resolve(browserPush.token) };
