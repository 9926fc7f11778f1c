import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { TransactionTabButton } from './NewOrderStep';
import { useBadge } from './badges';
import type { TabName } from './tabs';

/** A tab's press area, which tells screen readers the tab's count too. */
export function TabButton({ tab, ...props }: BottomTabBarButtonProps & { tab: TabName }) {
  const badge = useBadge(tab);
  const Button = tab === 'Transaksi' ? TransactionTabButton : PlatformPressable;
  return <Button {...props} aria-label={[tab, badge].filter(Boolean).join(', ')} />;
}
