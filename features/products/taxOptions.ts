/*
 * Lists the income tax choices for goods and for services, and finds a service's choice by its
 * value. The values are what a product carries as `taxProd`, which `fieldsOf` lower-cases and
 * sends as `pph`.
 */
import type { LegalityDocumentType } from '../../services/types/document';

/** A choice of the income tax that the buyer withholds. */
export type TaxOption = {
  /** Absent where nothing is withheld. */
  value?: string;
  label: string;
  desc: string;
  /** The letter that frees a seller from this tax. */
  doc_type?: LegalityDocumentType | '';
};

/**
 * Shared by both lists. It has no `value`, so code that reads one must cope with `undefined`.
 */
const NOT_WITHHELD = { label: 'Tidak Dipotong', desc: 'Total pesanan tidak dikenakan pajak' };

/** For goods. */
export const stuffTaxData: TaxOption[] = [
  NOT_WITHHELD,
  { value: 'pph22', label: 'PPh22', desc: 'Dipotong 1.5%' },
];

const PPH23 = 'skb_pph23_file';
const PPH42 = 'skb_pph42_file';

/** For services. */
export const serviceTaxData: TaxOption[] = [
  NOT_WITHHELD,
  { value: 'pph23', label: 'PPh23', desc: 'Dipotong 2,0%', doc_type: PPH23 },
  { value: 'pph42_1', label: 'PPh4(2) 1,75%', desc: 'Dipotong 1,75%', doc_type: PPH42 },
  { value: 'pph42_2', label: 'PPh4(2) 2,65%', desc: 'Dipotong 2,65%', doc_type: PPH42 },
  { value: 'pph42_3', label: 'PPh4(2) 3,5%', desc: 'Dipotong 3,5%', doc_type: PPH42 },
  { value: 'pph42_4', label: 'PPh4(2) 4%', desc: 'Dipotong 4%', doc_type: PPH42 },
  { value: 'pph42_6', label: 'PPh4(2) 6%', desc: 'Dipotong 6,0%', doc_type: PPH42 },
  { value: 'pph42_10', label: 'PPh4(2) 10%', desc: 'Dipotong 10,0%', doc_type: PPH42 },
  { value: 'pph15', label: 'PPh15 1,2%', desc: 'Dipotong 1,2%', doc_type: '' },
  { value: 'pph21', label: 'PPh21 5% - 35%', desc: 'Dipotong 5% - 35%', doc_type: '' },
];

/**
 * Searches the services' list alone and compares exactly: 'pph23' finds its option, while 'pph22',
 * a choice for goods, gives `undefined`.
 */
export const getOptionTaxData = (value: string) =>
  serviceTaxData.find((option) => option.value === value);
