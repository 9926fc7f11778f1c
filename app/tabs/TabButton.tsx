import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { TooltipWalkthrough } from '../../components/walkthrough/TooltipWalkthrough';
import { useTourEnd } from '../../core/session/useTourEnd';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { setWalkthroughDashboard } from '../../features/dashboard/actions';
import { selectDashboardWalkthrough } from '../../features/dashboard/selectors';
import { makeStyles } from '../../foundation/theme';
import { usePress } from '../../platform/input/usePress';
import { useBadge } from './badges';
import type { TabName } from './tabs';

/** A tab's press area, which tells screen readers the tab's count too. */
export function TabButton({ tab, ...props }: BottomTabBarButtonProps & { tab: TabName }) {
  const badge = useBadge(tab);
  const press = usePress(props.onPress);
  const Button = tab === 'Transaksi' ? TransactionTabButton : PlatformPressable;
  const label = [tab, badge].filter(Boolean).join(', ');
  // The kit makes it a link, which a browser would offer to open, and drops a press of half a second.
  const own = { ...props, href: undefined, onLongPress: undefined };
  // As all that is pressed; on Android a ripple shows it.
  return <Button {...own} onPress={press} pressOpacity={0.6} aria-label={label} />;
}

/** The Transaksi tab's button, and while it is due the first step of the new-order walkthrough. */
function TransactionTabButton(props: BottomTabBarButtonProps) {
  const isDue = useAppSelector((state) => selectDashboardWalkthrough(state).newOrderTab);
  return isDue ? <NewOrderStep {...props} /> : <PlatformPressable {...props} />;
}

function NewOrderStep({ style, ...props }: BottomTabBarButtonProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const tour = useTourEnd();

  const skip = () => {
    tour.skip('countNewOrderSkipped', 'new_order_dashboard');
    dispatch(setWalkthroughDashboard('newOrderTab', false));
  };
  const goOn = () => {
    dispatch(setWalkthroughDashboard('newOrderTab', false));
    dispatch(setWalkthroughDashboard('newOrderDashboard', true));
  };
  return (
    <TooltipWalkthrough
      visible
      placement="top"
      title="Pesanan Baru"
      description="Klik disini untuk lihat daftar pesanan dan proses pesanan barumu."
      first
      currentStep={1}
      maxStep={2}
      onSkip={skip}
      onNext={goOn}
    >
      <PlatformPressable {...props} pressOpacity={1} style={[style, styles.button]} />
    </TooltipWalkthrough>
  );
}

const useStyles = makeStyles((c) => ({
  button: { height: 72, paddingVertical: 5, borderRadius: 8, backgroundColor: c.container },
}));
