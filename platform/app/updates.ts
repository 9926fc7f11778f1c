/** A page's server always hands out the newest app. */
export const keepUpdated = () => () => undefined;
