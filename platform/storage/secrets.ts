/** The names of fields whose values no log may hold. */
export const SECRET_NAME = /authorization|token|password|passphrase|private_?key|cookie|^otp/i;
