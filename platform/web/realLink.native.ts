/**
 * Gives no link properties on a phone, whatever the address.
 */
export const realLink = (_address: string): object | undefined => undefined;
