/*
 * Draws the balance that `useHome` supplies in one of three states: the amount, an empty title
 * while it is awaited, or a retry button after a failure.
 */
import { useNav } from '../../../core/navigation/navigation';
import { IconChevronRight, IconWalletPrimary } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { useColors } from '../../../foundation/theme';
import { QuickPresses } from '../../../platform/input/pressPlaces';
import { InteractiveBadge } from '../sections/InteractiveBadge';
import type { useHome } from '../useHome';

/** The income balance, which leads to its page. While nobody knows it, a press asks again. */
export function IncomeBadge(props: ReturnType<typeof useHome>['balance']) {
  const { amount, setAmount, hasFailed, reload } = props;
  // The hooks stand before the early return, since React needs the same ones on every render.
  const nav = useNav();
  const { secondary } = useColors();
  const badge = { title: 'Saldo Pendapatan', RightIcon: <IconWalletPrimary /> };
  // A known amount wins over a later failure and stays on show. The comparison is with undefined
  // because a balance of 0 is known, too.
  if (amount === undefined && hasFailed) {
    return (
      <QuickPresses name="retry">
        <InteractiveBadge {...badge} buttonTitle="-  Coba Lagi" onPressButton={reload} />
      </QuickPresses>
    );
  }
  return (
    <InteractiveBadge
      {...badge}
      buttonTitle={amount === undefined ? '' : `Rp. ${setCurrency(amount)}`}
      LeftIcon={<IconChevronRight color={secondary} width={20} height={20} />}
      onPressButton={() => nav.navigate('income-balance-detail', { backHandlerBalance: setAmount })}
    />
  );
}
