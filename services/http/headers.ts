// Every request carries the sign-in, the prefix "seller" and, unless it names another, the platform
// "mobile"; the client adds the body's content type. Only what differs is in the tables.

export const WEB = { headers: { platform: 'web' } };

export const PAGED = { headers: { pagination: 'true' } };

/** For requests that may go out before the session has its token; the session's own token wins. */
export const bearer = (token: string | undefined) =>
  token ? { headers: { Authorization: `Bearer ${token}` } } : {};
