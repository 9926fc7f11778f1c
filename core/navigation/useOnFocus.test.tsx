import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { nav, navigationRef } from './navigation';
import { useOnFocus, useOnLeave, useOnReturn } from './useOnFocus';

const { Navigator, Screen } = createNativeStackNavigator();

test('a screen hears when it comes into view, when it is left, and when the seller comes back', async () => {
  const heard: string[] = [];
  function List() {
    useOnFocus(() => heard.push('focus'));
    useOnReturn(() => heard.push('return'));
    useOnLeave(() => heard.push('leave'));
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
  expect(heard).toEqual(['focus']);
  await act(async () => nav.push('review'));
  await act(async () => nav.goBack());
  expect(heard).toEqual(['focus', 'leave', 'focus', 'return']);
});
