import { toDate } from '../../../foundation/dates';
import type { TransactionOrder } from '../../../services/types/order';
import type { TaxFileKind } from '../flows.types';

/** The files under "Pajak". */
export const TAX_FILES: Readonly<Record<TaxFileKind, string>> = {
  ppn: 'Faktur Pajak PPN',
  ppn_prepaid: 'Faktur Pajak PPN',
  spt_ppn: 'Bukti Setor PPN',
  pph15: 'SSP PPh15',
  pph21: 'SSP PPh21',
  pph22: 'SSP PPh22',
  pph23: 'SSP PPh23',
  pph4_2: 'SSP PPh4(2)',
};

/** The day of the order, before which it has no tax invoice. Lists have it in its number. */
export function orderDay(order: TransactionOrder): Date | null {
  const { purchase_order_date, purchase_order_number = '' } = order;
  const [, day] = /^[^-]*-(\d{4}-\d\d-\d\d)(?!\d)/.exec(purchase_order_number) ?? [];
  return toDate(purchase_order_date ?? day);
}
