import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { CORE } from '../../core/session/actions';
import { useAppSelector } from '../../core/state/appState';
import { useTrigger } from '../../core/state/useTrigger';
import { openStore } from '../../testing/openStore';
import { Covered } from './Covered';

const Stack = createNativeStackNavigator<{
  first: undefined;
  second: undefined;
  third: undefined;
}>();
const container = createNavigationContainerRef();

const Other = () => <Text>other</Text>;

test('only the top screen and the one beneath it act; all keep their state', async () => {
  const { store } = await openStore();
  const drawn: number[] = [];
  const heard: string[] = [];
  function First() {
    const [presses, setPresses] = useState(0);
    drawn.push(useAppSelector((state) => state.core.count));
    useTrigger(
      (state) => state.core.trigger,
      (trigger) => heard.push(trigger),
    );
    return <Text onPress={() => setPresses(presses + 1)}>{`${presses} presses`}</Text>;
  }
  await render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator screenLayout={({ children }) => <Covered>{children}</Covered>}>
          <Stack.Screen name="first" component={First} />
          <Stack.Screen name="second" component={Other} />
          <Stack.Screen name="third" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const go = (name: string) => act(async () => container.navigate(name as never));
  const change = (count: number) =>
    act(async () => {
      store.dispatch(CORE.changeCount(count));
      store.dispatch(count % 2 ? CORE.profile() : CORE.profileFailure());
    });

  await userEvent.press(screen.getByText('0 presses'));
  await go('second');
  await change(1);
  expect(drawn.at(-1)).toBe(1);
  expect(heard).toEqual(['GET_PROFILE_DEFAULT']);

  await go('third');
  await change(2);
  expect(drawn.at(-1)).toBe(1);
  expect(heard).toHaveLength(1);

  await act(async () => container.goBack());
  expect(drawn.at(-1)).toBe(2);
  expect(heard).toEqual(['GET_PROFILE_DEFAULT', 'GET_PROFILE_FAILURE']);
  await act(async () => container.goBack());
  expect(screen.getByText('1 presses')).toBeOnTheScreen();
});
