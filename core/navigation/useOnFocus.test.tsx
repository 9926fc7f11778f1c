import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { nav, navigationRef } from './navigation';
import { useOnFocus, useOnReturn } from './useOnFocus';

const { Navigator, Screen } = createNativeStackNavigator();

test('a screen hears when it comes into view, and apart when the seller comes back to it', async () => {
  const heard: string[] = [];
  function List() {
    useOnFocus(() => heard.push('focus'));
    useOnReturn(() => heard.push('return'));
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
  expect(heard).toEqual(['focus', 'focus', 'return']);
});
