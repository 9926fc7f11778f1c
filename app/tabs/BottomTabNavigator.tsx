import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useInsets } from '../../components/base/useInsets';
import { useNav } from '../../core/navigation/navigation';
import type { TabParams } from '../../core/navigation/params';
import { analyticsLog } from '../../core/reporting/analytics';
import { useAppSelector, type AppState } from '../../core/state/appState';
import { selectNewOrderCount } from '../../features/orders/selectors';
import { makeStyles, openSans, useColors } from '../../foundation/theme';
import { TransactionTabButton } from './NewOrderStep';
import { TabIcon } from './TabIcon';
import { tabs, type TabName } from './tabs';
import { TabStack } from './TabStack';

const Tabs = createBottomTabNavigator<TabParams>();

const selectUnreadChats = (state: AppState & { inbox?: { unreadCount?: number | string } }) =>
  state.inbox?.unreadCount;

export function BottomTabNavigator() {
  const styles = useStyles();
  const colors = useColors();
  const { bottom } = useInsets();
  const nav = useNav();
  const badges: { [Tab in TabName]?: number | string } = {
    Transaksi: useAppSelector(selectNewOrderCount),
    Chat: useAppSelector(selectUnreadChats),
  };
  const openOrders = (event: { preventDefault: () => void }) => {
    // What another screen asked the list for is over.
    event.preventDefault();
    analyticsLog('menu_transaksi');
    nav.openTab('Transaksi');
  };
  return (
    <Tabs.Navigator
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarActiveTintColor: colors.textActive,
        tabBarInactiveTintColor: colors.textInactive,
        tabBarStyle: [styles.bar, { height: 74 + bottom }],
        tabBarItemStyle: styles.item,
        tabBarLabelStyle: styles.label,
        tabBarLabelPosition: 'below-icon',
      }}
    >
      {tabs.map((tab) => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          listeners={tab.name === 'Transaksi' ? { tabPress: openOrders } : undefined}
          options={{
            tabBarAccessibilityLabel: [tab.name, badges[tab.name]].filter(Boolean).join(', '),
            tabBarIcon: ({ color }) => (
              <TabIcon Icon={tab.Icon} color={color} badge={badges[tab.name]} />
            ),
            tabBarButton: tab.name === 'Transaksi' ? TransactionTabButton : undefined,
          }}
        >
          {({ route }) => <TabStack tab={tab} route={route} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

const useStyles = makeStyles(() => ({
  bar: { backgroundColor: '#FFFFFF' },
  // The button inside adds as much again.
  item: { height: 72, paddingVertical: 5 },
  label: { fontFamily: openSans.semiBold, fontSize: 14 },
}));
