import type { RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createContext, use, useState } from 'react';
import { ScreenGuard } from '../../components/guard/ScreenGuard';
import type { TabParams } from '../../core/navigation/params';
import { ScreenView } from '../navigation/ScreenView';
import { HomeHeader } from './HomeHeader';
import type { Tab, TabName } from './tabs';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

type TabStackProps = { tab: Tab; route: RouteProp<TabParams, TabName> };

/**
 * The key of the tab that shows. The kit's own hook misses a change that comes from a screen above
 * the tabs.
 */
export const OpenTab = createContext<string | undefined>(undefined);

/** A tab's screen, which starts afresh at each visit. */
export function TabStack({ tab, route }: TabStackProps) {
  if (use(OpenTab) !== route.key) return null;
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: tab.name === 'Beranda', header: () => <HomeHeader /> }}
    >
      <Stack.Screen name={tab.screen}>
        {({ route: { params } }) => (
          <ScreenGuard>
            <TabScreen route={route} own={params} />
          </ScreenGuard>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  );
}

type TabScreenProps = Pick<TabStackProps, 'route'> & { own: object | undefined };

/** A message may name the tab or the screen in it: the parameters that came last count. */
function TabScreen({ route, own }: TabScreenProps) {
  const tab = route.params;
  const [latest, setLatest] = useState({ tab, own, params: own ?? tab });
  if (latest.tab !== tab || latest.own !== own) {
    setLatest({ tab, own, params: latest.own === own ? tab : own });
  }
  const shown = { ...route, params: latest.params };
  return <ScreenView route={shown} />;
}
