import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ScreenGuard } from '../../components/guard/ScreenGuard';
import type { RouteKey } from '../../core/navigation/params';
import { selectToken } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { privateRoute, publicRoute, screenOptions } from '../routes';
import { Covered } from './Covered';
import { ScreenView } from './ScreenView';

const Stack = createNativeStackNavigator<Record<string, undefined>>();

/** One screen per line of the table that the sign-in token chooses. */
export function RootStack() {
  const isSignedIn = useAppSelector((state) => Boolean(selectToken(state)));
  const table = isSignedIn ? privateRoute : publicRoute;
  return (
    <Stack.Navigator
      // The phone's clock and battery are dark: every page is light, also in the phone's dark mode.
      // On an iPhone the screens decide it, not React Native's `StatusBar`.
      screenOptions={{ headerShown: false, statusBarStyle: 'dark' }}
      screenLayout={({ children }) => (
        <Covered>
          <ScreenGuard>{children}</ScreenGuard>
        </Covered>
      )}
    >
      {Object.keys(table).map((key) => (
        <Stack.Screen
          key={key}
          name={key}
          // A new table starts a new stack: of the old one not even the screens stay that both have.
          navigationKey={isSignedIn ? 'private' : 'public'}
          component={ScreenView}
          options={screenOptions[key as RouteKey]}
        />
      ))}
    </Stack.Navigator>
  );
}
