/** A request whose answer can be read while it still comes. */
export const streamFetch = (url: string, init?: RequestInit) => fetch(url, init);
