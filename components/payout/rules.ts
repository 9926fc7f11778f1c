import type { AuthorisationRules } from './types';

const bank: AuthorisationRules = {
  holderLabel: 'Nama Pemilik Nomor Rekening',
  takesAnyStatus: false,
  otherBank: 'clearsAll',
  searchesLetters: false,
  checksEmptyNumber: true,
  emailLabel: 'E-Mail',
  limitAfterCountdown: false,
  resendChecksPassword: true,
  backFromCode: 'password',
  savedPause: 1000,
};

/** The three places where an account is changed or money withdrawn. */
export const RULES = {
  bank,
  orders: { ...bank, holderLabel: 'Nama Pemilik', takesAnyStatus: true, otherBank: 'keepsAll' },
  income: {
    ...bank,
    otherBank: 'clearsResult',
    searchesLetters: true,
    checksEmptyNumber: false,
    emailLabel: 'Email',
    limitAfterCountdown: true,
    passwordTimeout: 'Terjadi Kesalahan, silahkan dicoba kembali',
    resendChecksPassword: false,
    backFromCode: 'method',
    savedPause: 700,
  },
} as const satisfies Record<string, AuthorisationRules>;
