/*
 * Takes a screen through opening, being covered and being uncovered, and checks which focus hooks
 * run and in what order.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { nav, navigationRef } from './navigation';
import { useOnFocus, useOnLeave, useOnReturn } from './useOnFocus';

const { Navigator, Screen } = createNativeStackNavigator();

test('callbacks run when a screen comes into view, is left, and is returned to', async () => {
  const calls: string[] = [];
  function List() {
    useOnFocus(() => calls.push('focus'));
    useOnReturn(() => calls.push('return'));
    useOnLeave(() => calls.push('leave'));
    return null;
  }
  await render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name="help" component={List} />
        <Screen name="review">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
  // Opening counts as focus but not as return, because the screen hasn't been left yet.
  expect(calls).toEqual(['focus']);
  await act(async () => nav.push('review'));
  await act(async () => nav.goBack());
  // Effects run in the order of their hooks, so "focus" comes before "return" here; swapping the
  // hooks in List would swap them.
  expect(calls).toEqual(['focus', 'leave', 'focus', 'return']);
});
