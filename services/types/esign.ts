import type { Paginator } from '../http/reply';

/** The seller's account at the signing provider, as the marketplace reports it. */
export type PrivyAccount = {
  /** "unregister", "pending", "waiting_otp", "waiting_verification", "rejected" or "registered". */
  status?: string;
  /** Why it was rejected. */
  message?: string;
  /** Whose account it is. */
  nama?: string;
  privy_id?: string;
};

/** An order whose documents can be signed. */
export type EsignOrder = { invoice_number?: string; buyer_name?: string };
export type EsignOrders = { orders?: EsignOrder[]; paginator?: Paginator };

/** Signature, duty stamp, or both. */
export type SigningKind = 'sign' | 'stamp' | 'sign_stamp';

export type EsignDocument = {
  type?: string;
  type_desc?: string;
  /** "not_signed", "signed", "stamped", "waiting_received" or "process"; others need nothing more. */
  status?: string;
  /** Which work is under way. */
  sign_type?: string;
  /** The provider's page for a signing that has begun. */
  link_sign?: string;
};
export type EsignOrderDetail = EsignOrder & { files?: EsignDocument[] };

/** A state-owned buyer whose orders can be signed. */
export type EsignBuyer = { bumn_desc?: string };
