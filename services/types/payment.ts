import type { ProductInShort } from './order';

/** The invoice view of one order. Amounts are whole rupiah. */
export type PaymentInformation = {
  invoice_number?: string;
  purchase_order_number?: string;
  sales_order_number?: string;
  status?: { id?: number; name?: string };
  purchase_request_date?: string;
  invoice_date?: string;
  proforma_date?: string;
  dueAt?: string;
  invoice?: { payment_term?: number | string | null };
  logs?: { log_status?: { id?: number } }[];
  payment_type?: 'prepaid' | 'postpaid';
  payment_info?: {
    /** "mps" when absent. */
    payment_gateway?: string;
    bank_name?: string;
    bank_account?: string;
    bank_info?: { instructions?: { type?: string; text?: string[] }[] };
  };
  seller?: PlaceTexts & { name?: string; phone_number?: string; npwp?: string };
  buyer?: {
    buyer?: PlaceTexts & { type?: string; name?: string };
    profile?: { name?: string; phone_number?: string };
  };
  buyer_type?: string;
  calculation?: {
    invoices?: { price_total?: number; products?: PaidProduct[] }[];
    ppn_by_buyer?: number;
    pph?: number;
    shipping_pph?: number;
    grand_total?: number;
  };
};

type PlaceTexts = { district?: string; city?: string; province?: string };

type PaidProduct = Omit<ProductInShort, 'price_per_item'> & {
  weight_per_item?: number;
  weight_unit?: string;
  price_total?: number;
};
