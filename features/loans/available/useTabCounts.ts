import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { FINANCING_TABS } from '../financingTabs';
import { useGate } from './useGate';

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
