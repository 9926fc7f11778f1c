import type { ApprovalStatus, PendingChanges } from './shared';

/** The marketplace decides which types it lists; these are the ones that screens name. */
export type LegalityDocumentType =
  | 'npwp_file'
  | 'identity_file'
  | 'nib_file'
  | 'sppkp_file'
  | 'skb_pph22_file'
  | 'skb_pph23_file'
  | 'skb_pph42_file'
  | 'sket_pph42_file'
  | 'siup_file'
  | 'tdp_file'
  | 'akta_pendirian_file'
  | 'akta_penyesuaian_file'
  | 'sk_menhumkam'
  | (string & {});

export type DocumentValues = {
  doc_number?: string;
  valid_until?: string;
  forever?: boolean;
  /** Host and path of the file, without a scheme. */
  doc_ref?: string;
};

/** One document type of the seller; `data` is empty until the seller has given the document. */
export type LegalityDocument = {
  type?: LegalityDocumentType;
  name?: string;
  data?: DocumentValues & {
    _id?: string;
    createdAt?: string;
    approval_status?: ApprovalStatus;
    changes?: PendingChanges<DocumentValues> | null;
  };
};

/** How complete the documents for financing are. */
export type DocumentCheck = {
  /** 0 to 100. */
  progress?: number;
  documents?: { type?: LegalityDocumentType; status?: boolean }[];
};

/** What the business register knows of a licence number: one entry per field. */
export type NibEntry = { field?: string; value?: string };
