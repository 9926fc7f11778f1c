/*
 * Sets how the sheets act in each place. `orders` and `income` start from `bank`, so a change
 * there reaches each of them unless it sets the same rule; only `income` has its own text for a
 * password check that times out.
 */
import type { AuthorisationRules } from './types';

const bank: AuthorisationRules = {
  holderLabel: 'Nama Pemilik Nomor Rekening',
  takesAnyStatus: false,
  checksEmptyNumber: true,
  emailLabel: 'E-Mail',
  resendChecksPassword: true,
  backFromCode: 'password',
  savedPause: 1000,
};

/** The three places where an account is changed or money withdrawn. */
export const RULES = {
  bank,
  orders: { ...bank, holderLabel: 'Nama Pemilik', takesAnyStatus: true },
  income: {
    ...bank,
    checksEmptyNumber: false,
    emailLabel: 'Email',
    passwordTimeout: 'Terjadi Kesalahan, silahkan dicoba kembali',
    resendChecksPassword: false,
    backFromCode: 'method',
    savedPause: 700,
  },
} as const satisfies Record<string, AuthorisationRules>;
