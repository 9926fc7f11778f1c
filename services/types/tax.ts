import type { Paginator } from '../http/reply';

type NsfpStatus =
  | 'available'
  | 'created'
  | 'canceled'
  | 'pending_canceled'
  | 'failed'
  | (string & {});

/** A tax invoice's serial number, and the invoice that used it. */
export type NsfpRecord = {
  _id?: string;
  serial_number?: string;
  status?: NsfpStatus;
  error_message?: string | string[];
  efaktur?: {
    invoice_number?: string;
    transaction_date?: string;
    invoice_date?: string;
    cancellation_reason?: string | string[];
  };
};
export type NsfpListPage = { nsfpList?: NsfpRecord[]; paginator?: Paginator };

/** A search over all states groups what it finds by state. */
export type NsfpStatusGroup = { _id?: NsfpStatus; items?: NsfpRecord[] };
export type NsfpSearch = { nsfpList?: NsfpStatusGroup[] };

export type NsfpStatusCount = { status?: NsfpStatus; count?: number };

/** The seller's electronic certificate; an empty record when there is none. */
export type Sertel = {
  is_active?: boolean;
  status_efaktur?: string;
  status_efaktur_message?: string;
  revoke_data?: boolean;
  upload_at?: string;
  valid_to?: string;
  expired?: number;
  subject_company_name?: string;
  npwp?: string;
  signer?: string;
  signatory_position?: string;
  signing_location?: string;
  signatory_type?: string | number;
};

export type EfakturNpwp = {
  npwp_seller?: string;
  npwp_seller_name?: string;
  npwp_seller_address?: string;
  npwp_seller_phone?: string;
  npwp_seller_img?: string;
};

/** One order's tax invoice as the seller revises it. */
export type TaxInvoiceData = {
  npwp_seller_name?: string;
  npwp_buyer_name?: string;
  npwp_seller_address?: string;
  npwp_buyer_address?: string;
  signer?: string;
  transaction_code?: string;
  tarif_ppn?: number;
  /** The key under which it is revised. */
  reference?: string;
};
