import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { CardLoanCompare } from '../../../components/loans/CardLoanCompare';
import { useAppSelector } from '../../../core/state/appState';
import type { OwnLoad } from '../../../core/state/useOwnLoad';
import { useViewStore } from '../../../core/state/viewStore';
import { setFinancersData } from '../../../foundation/financers';
import type { Financer } from '../../../services/types/loan';
import { WithoutLenders } from '../parts/WithoutLenders';
import { selectLenders, selectOrder } from '../selectors';
import { handleLoanChange, type Ticks } from './ticks';

/** The lenders that finance the selected order, each with a box to tick. */
export function LenderRows({ ticks, list }: { ticks: Ticks; list: OwnLoad }) {
  const lenders = useOfferedLenders();
  if (lenders.length === 0) return <WithoutLenders {...list} />;
  return lenders.map((lender) => <LenderRow key={lender.slug} lender={lender} ticks={ticks} />);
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

type LendersButtonProps = { ticks: Ticks; title: string; onPress: (slugs: string[]) => void };

/** Goes on with the ticked lenders. One alone can't be compared. */
export function LendersButton({ ticks, title, onPress }: LendersButtonProps) {
  const slugs = useViewStore(ticks, (state) => state.slugs);
  return (
    <ButtonMain title={title} disabled={slugs.length < 2} onPress={() => onPress([...slugs])} />
  );
}

/** The lenders that finance the selected order. */
export function useOfferedLenders() {
  const lenders = useAppSelector(selectLenders);
  const { vendors } = useAppSelector(selectOrder);
  return setFinancersData(lenders, vendors);
}
