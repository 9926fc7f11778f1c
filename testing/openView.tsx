import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { loadFirstScreens } from '../app/routes';
import { navigationRef } from '../core/navigation/navigation';
import type { RouteKey } from '../core/navigation/params';
import type { openStore } from './openStore';

type Store = Awaited<ReturnType<typeof openStore>>['store'];

const { Navigator, Screen } = createNativeStackNavigator();

/**
 * Shows a view that no screen leads to by itself, on a screen of its own. Others that it opens are
 * empty; `waitForRoute` gives what they were handed. Whatever the app shows by itself is tested with
 * `openApp`.
 */
export async function openView(store: Store, view: ReactNode, ...others: RouteKey[]) {
  await loadFirstScreens();
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Navigator>
          <Screen name="view">{() => view}</Screen>
          {others.map((name) => (
            <Screen key={name} name={name}>
              {() => null}
            </Screen>
          ))}
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    waitForRoute: async (name: RouteKey) => {
      await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name), {
        timeout: 5000,
      });
      return navigationRef.getCurrentRoute()?.params;
    },
  };
}
