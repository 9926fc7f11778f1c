/*
 * Mounts `NavSearch` in a real navigator and checks that the first press of the back button ends
 * the search and the second leaves the screen. Fake timers let the test run past the field's delay
 * and its way out without waiting.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef } from '../../core/navigation/navigation';
import { pressButton } from '../../testing/gestures';
import { settle } from '../../testing/time';
import { NavSearch } from './NavSearch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const { Navigator, Screen } = createNativeStackNavigator();

test('going back ends a search first, and what was typed last is not searched for any more', async () => {
  // The stack starts with `search` on top of `loans`, so there is a screen to go back to and the
  // back button shows.
  const onSearchChange = jest.fn();
  await render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: 1, routes: [{ name: 'loans' }, { name: 'search' }] }}
    >
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="loans">{() => <Text>Pinjaman</Text>}</Screen>
        <Screen name="search">
          {() => <NavSearch title="Pinjaman Saya" onSearchChange={onSearchChange} />}
        </Screen>
      </Navigator>
    </NavigationContainer>,
  );
  await pressButton('Cari');
  await userEvent.type(screen.getByPlaceholderText('Cari berdasarkan VSO'), 'beras');
  // Forgets the calls made while typing, so that the assertion below sees only what leaving the
  // search causes.
  onSearchChange.mockClear();
  await pressButton('Kembali');
  // Well beyond the field's 250 ms debounce: a late report of "beras" would have arrived by now.
  await settle(1000);
  expect(onSearchChange.mock.calls).toEqual([['']]);
  expect(screen.getByText('Pinjaman Saya')).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Cari berdasarkan VSO')).toBeNull();
  await pressButton('Kembali');
  expect(navigationRef.getCurrentRoute()?.name).toBe('loans');
});
