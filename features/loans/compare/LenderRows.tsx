/*
 * Lets the seller tick lenders for an order and go on with the ticked ones. The rows and the
 * button share one ticks store, which the parent creates and passes to both: a row writes its tick
 * through handleLoanChange, and the button reads the slugs back. Given different stores, the
 * button would not notice the ticks.
 */
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { CardLoanCompare } from '../../../components/loans/CardLoanCompare';
import { useAppSelector } from '../../../core/state/appState';
import type { OwnLoad } from '../../../core/state/useOwnLoad';
import { useViewStore } from '../../../core/state/viewStore';
import { setFinancersData } from '../../../foundation/financers';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { WithoutLenders } from '../parts/WithoutLenders';
import { selectLenders } from '../selectors';
import { handleLoanChange, type Ticks } from './ticks';

type LenderRowsProps = { lenders: readonly Financer[]; ticks: Ticks; list: OwnLoad };

/** The lenders that finance the order, each with a box to tick. */
export function LenderRows({ lenders, ticks, list }: LenderRowsProps) {
  if (lenders.length === 0) return <WithoutLenders {...list} />;
  return lenders.map((lender) => <LenderRow key={lender.slug} lender={lender} ticks={ticks} />);
}

function LenderRow({ lender, ticks }: { lender: Financer; ticks: Ticks }) {
  const { slug = '' } = lender;
  // Picks out a boolean, so a tick elsewhere leaves this value as it was and the row needs no new
  // render.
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

type LendersButtonProps = Omit<LenderRowsProps, 'list'> & {
  title: string;
  onPress: (slugs: string[]) => void;
};

/** Goes on with the ticked lenders. */
export function LendersButton({ lenders, ticks, title, onPress }: LendersButtonProps) {
  const slugs = useViewStore(ticks, (state) => state.slugs);
  // With one lender a single tick is enough, with three it takes two. With none, fewest still
  // gives 2, so the button stays disabled while nothing is ticked.
  const isEnough = slugs.length >= fewest(lenders);
  return <ButtonMain title={title} disabled={!isEnough} onPress={() => onPress([...slugs])} />;
}

/** How many lenders a comparison takes: two, unless the order has only one. */
export const fewest = (lenders: readonly Financer[]) => (lenders.length === 1 ? 1 : 2);

/** The lenders that finance the order. */
export function useOfferedLenders({ vendors }: AvailableLoan) {
  return setFinancersData(useAppSelector(selectLenders), vendors);
}
