import { CardLoanCompare } from '../../../components/loans/CardLoanCompare';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { setFinancersData } from '../../../foundation/financers';
import type { Financer } from '../../../services/types/loan';
import { selectLenders, selectOrder } from '../selectors';
import { handleLoanChange, type Ticks } from './ticks';

/** The lenders that finance the selected order, each with a box to tick. */
export function LenderRows({ ticks }: { ticks: Ticks }) {
  const lenders = useAppSelector(selectLenders);
  const { vendors } = useAppSelector(selectOrder);
  return setFinancersData(lenders, vendors).map((lender) => (
    <LenderRow key={lender.slug} lender={lender} ticks={ticks} />
  ));
}

function LenderRow({ lender, ticks }: { lender: Financer; ticks: Ticks }) {
  const { slug = '' } = lender;
  const isTicked = useViewStore(ticks, ({ slugs }) => slugs.includes(slug));
  return (
    <CardLoanCompare
      item={lender}
      title={lender.name}
      interest={lender.interest}
      tenor={lender.tenor}
      logo={lender.icon}
      checked={isTicked}
      onCheckedChange={(checked) => handleLoanChange(ticks, checked, slug)}
    />
  );
}
