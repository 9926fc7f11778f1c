/** A browser's back key. */
export { onEscapeKey as onBackKey } from './escapeKey';
