import { useState } from 'react';
import { useOnNews, useOnOpen } from '../../core/navigation/useOnFocus';
import { useGetService } from '../../core/state/useGetService';
import { FINANCES } from '../../services/finances';
import type { AvailableLoan, FinancingKind } from '../../services/types/loan';
import { useOnApplication } from './applications';

const LISTS = {
  invoice_financing: FINANCES.getFinanceLoanAvailable,
  po_financing: FINANCES.getPoFinanceLoanAvailable,
};

type Opened = {
  /** The order's row in the list of open orders; without it `asked` is looked for there. */
  order?: AvailableLoan;
  asked?: AvailableLoan;
  kind?: FinancingKind;
};

/**
 * The order that a page was opened for. Its row is loaded again when the seller comes back from a
 * lender, where he may have applied.
 */
export function useOpenOrder({ order, asked = order, kind = 'invoice_financing' }: Opened) {
  const [row, setRow] = useState(order);
  const { state, load } = useGetService(LISTS[kind]);
  const search = async () => {
    if (!asked) return;
    const outcome = await load({ keyword: asked.vso, page: 1 });
    if (!outcome.ok) return;
    const rows = outcome.reply.data?.finances ?? [];
    const found = rows.find(({ invoice_number }) => invoice_number === asked.invoice_number);
    // No lender takes an order that isn't open for financing.
    setRow(found ?? { ...asked, vendors: [] });
  };
  const reload = () => void search();
  useOnOpen(() => {
    if (!order) reload();
  });
  useOnNews(reload);
  useOnApplication(reload);
  return { order: row, state, reload };
}
