/** An error whose text is for the user. The texts of all others are for developers. */
export class UserError extends Error {}
