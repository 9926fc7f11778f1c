import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useAppSelector } from '../../../core/state/appState';
import { hasMembers } from '../../../foundation/values';
import type { FinancingKind } from '../../../services/types/loan';
import { FINANCING_TABS } from '../financingTabs';
import { selectPoAccess } from '../selectors';
import { accessGate, documentGate, documentStatus } from './gate';

/** What one kind of financing shows, and how many orders are open for it. */
export function useGate(kind: FinancingKind) {
  const isPo = kind === 'po_financing';
  const access = useAppSelector(selectPoAccess);
  const document = useAppSelector(({ loanAvailable }) =>
    isPo ? loanAvailable.documentPo : loanAvailable.documentInvoice,
  );
  const counter = useAppSelector(({ loanAvailable }) => loanAvailable.counterLoan);
  const isAccessKnown = access.isSuccess || hasMembers(access.data);
  const status = documentStatus(document.data);
  const count = isPo ? counter.data.po?.semua : counter.data.invoice;
  const isCounting = counter.isLoading && count === undefined;
  if (isPo && !isAccessKnown) {
    const { isError, message } = access;
    return { gate: undefined, isLoading: !isError, isError, message, count, isCounting };
  }
  const { isLoading, isSuccess, message } = document;
  const gate = (isPo ? accessGate(access.data) : undefined) ?? documentGate(status);
  // An answer that doesn't tell how the documents are is as good as none.
  const isError = document.isError || (isSuccess && status === undefined);
  return { gate, isLoading, isError, message, count, isCounting };
}

const [INVOICE, PO] = FINANCING_TABS;

/** Both tabs, each with how many orders are open for it once the seller may see them. */
export function useTabCounts() {
  const invoice = useGate('invoice_financing');
  const po = useGate('po_financing');
  const counted = ({ gate, count, isCounting }: typeof po) =>
    gate === 'orders' && { count, isCounting };
  return [
    { ...INVOICE, ...counted(invoice) },
    { ...PO, ...(FEATURE_FLAG.PO_FINANCING && counted(po)) },
  ];
}
