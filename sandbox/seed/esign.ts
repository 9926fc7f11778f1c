import type { PrivyAccount, SigningKind } from './types.ts';

/** What is done of a document, and what goes on at the provider. */
export type Signing = {
  signed?: boolean;
  stamped?: boolean;
  running?: { sign_type: SigningKind; link: string };
};

type Esign = {
  account: PrivyAccount;
  /** By invoice number and kind of document: "INV-0016/invoice". */
  signings: Record<string, Signing>;
};

/** Nobody begins with an account at the signing provider. */
export const esign = (): Esign => ({
  account: { status: 'unregister' },
  signings: {},
});
