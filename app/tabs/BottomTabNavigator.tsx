import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useInsets } from '../../components/base/useInsets';
import { useFootHeight } from '../../components/notices/foot';
import { useNav } from '../../core/navigation/navigation';
import type { TabParams } from '../../core/navigation/params';
import { useIsCovered } from '../../core/navigation/useIsCovered';
import { analyticsLog } from '../../core/reporting/analytics';
import { useAppDispatch } from '../../core/state/appState';
import { firestoreGetAllUnread } from '../../features/chat/actions';
import { getTransactionSummary, orderChanges } from '../../features/orders/actions';
import { openSans, useColors, useRoom } from '../../foundation/theme';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { TabButton } from './TabButton';
import { TabIcon } from './TabIcon';
import { OpenTab, TabStack } from './TabStack';
import { tabs, type TabName } from './tabs';

const Tabs = createBottomTabNavigator<TabParams>();

const LABEL_SIZE = 14;
/** The room that the longest name needs at that size, and the free room beside it. */
const LABEL_WIDTH = 65;
const BESIDE_LABEL = 10;

/** Made once: the navigation kit renders a page again when it is given another function for it. */
const pages = tabs.map((tab) => ({
  tab,
  render: ({ route }: Pick<ComponentProps<typeof TabStack>, 'route'>) => (
    <TabStack tab={tab} route={route} />
  ),
}));

export function BottomTabNavigator() {
  const colors = useColors();
  const { bottom } = useInsets();
  const height = 74 + bottom;
  // The keyboard hides the bar.
  const isHidden = useKeyboardShown();
  const isCovered = useIsCovered();
  useFootHeight(isHidden || isCovered ? 0 : height);
  const { width } = useRoom();
  const labelRoom = (width / tabs.length - BESIDE_LABEL) / LABEL_WIDTH;
  const nav = useNav();
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(firestoreGetAllUnread()), [dispatch]);
  // The tab with the orders may not have been opened yet.
  useEffect(() => orderChanges.add(() => void dispatch(getTransactionSummary())), [dispatch]);
  const press = (name: TabName) => ({
    // The kit opens a tab without waiting for its code, and keeps what another screen asked it for.
    tabPress: (event: { preventDefault: () => void }) => {
      event.preventDefault();
      if (name === 'Transaksi') analyticsLog('menu_transaksi');
      nav.openTab(name);
    },
  });
  return (
    <Tabs.Navigator
      layout={({ state, children }) => (
        <OpenTab value={state.routes[state.index]?.key}>{children}</OpenTab>
      )}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarActiveTintColor: colors.textActive,
        tabBarInactiveTintColor: colors.textInactive,
        tabBarStyle: [styles.bar, { height }, isHidden && styles.hidden],
        tabBarItemStyle: styles.item,
        tabBarLabelStyle: [styles.label, { fontSize: LABEL_SIZE * Math.min(1, labelRoom) }],
        // The bar doesn't grow with the phone's text size, so that a larger name would be cut.
        tabBarAllowFontScaling: false,
        tabBarLabelPosition: 'below-icon',
      }}
    >
      {pages.map(({ tab, render }) => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          listeners={press(tab.name)}
          options={{
            tabBarIcon: ({ color }) => <TabIcon tab={tab} color={color} />,
            tabBarButton: (props) => <TabButton {...props} tab={tab.name} />,
          }}
        >
          {render}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: '#FFFFFF' },
  // The kit itself knows of no browser's keyboard.
  hidden: { display: 'none' },
  // The button inside adds as much again.
  item: { height: 72, paddingVertical: 5 },
  label: { fontFamily: openSans.semiBold },
});
