import type { RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createContext, use } from 'react';
import { ScreenGuard } from '../../components/guard/ScreenGuard';
import type { TabParams } from '../../core/navigation/params';
import { ScreenView } from '../navigation/ScreenView';
import { HomeHeader } from './HomeHeader';
import type { Tab, TabName } from './tabs';

const Stack = createNativeStackNavigator<Record<string, undefined>>();

type TabStackProps = { tab: Tab; route: RouteProp<TabParams, TabName> };

/**
 * The key of the tab that shows. The kit's own hook misses a change that comes from a screen above
 * the tabs.
 */
export const OpenTab = createContext<string | undefined>(undefined);

/** A tab's screen, which starts afresh at each visit. It is given the tab's own parameters. */
export function TabStack({ tab, route }: TabStackProps) {
  if (use(OpenTab) !== route.key) return null;
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: tab.name === 'Beranda', header: () => <HomeHeader /> }}
    >
      <Stack.Screen name={tab.screen}>
        {() => (
          <ScreenGuard>
            <ScreenView route={route} />
          </ScreenGuard>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
