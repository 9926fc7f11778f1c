/*
 * Renders a native stack with each screen wrapped in `Covered` and checks which screens still
 * follow the store as others are pushed over them. A test hands `openStack` its own `First`, which
 * adds the store's count to `drawn` whenever it renders, so `drawn` tells whether that screen is
 * awake. A screen may sleep once two others lie above it, which is why the tests go to 'second'
 * and then to 'third'.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Presented } from '../../components/presenter/Presented';
import { dispatcher } from '../../core/session/actions';
import { useAppSelector } from '../../core/state/appState';
import type { AppStore } from '../../core/state/storeReference';
import { openStore } from '../../testing/openStore';
import { Covered } from './Covered';

const Stack = createNativeStackNavigator<{
  first: undefined;
  second: undefined;
  third: undefined;
}>();
/**
 * Lets the tests navigate from outside the tree; `openStack` attaches it to the container it
 * renders.
 */
const container = createNavigationContainerRef();

const Other = () => <Text>other</Text>;

async function openStack(store: AppStore, First: ComponentType) {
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
}

const go = (name: string) => act(async () => container.navigate(name as never));

test('only the top screen and the one beneath it act; all keep their state', async () => {
  const { store } = await openStore();
  const drawn: number[] = [];
  function First() {
    const [presses, setPresses] = useState(0);
    drawn.push(useAppSelector((state) => state.core.count));
    return <Text onPress={() => setPresses(presses + 1)}>{`${presses} presses`}</Text>;
  }
  await openStack(store, First);
  const change = (count: number) => act(async () => store.dispatch(dispatcher.changeCount(count)));

  await userEvent.press(screen.getByText('0 presses'));
  await go('second');
  await change(1);
  // `First` is at 0 and the top at 1: 0 < 1 - 1 is false, so it stays awake and draws the change.
  expect(drawn.at(-1)).toBe(1);

  await go('third');
  await change(2);
  // Now the top is at 2, and 0 < 2 - 1 holds: the screen sleeps and 2 isn't drawn.
  expect(drawn.at(-1)).toBe(1);

  await act(async () => container.goBack());
  // Waking is enough to catch up with the missed change; nothing is dispatched again.
  expect(drawn.at(-1)).toBe(2);
  await act(async () => container.goBack());
  // The press from the start still counts, so the screen was hidden and not mounted anew.
  expect(screen.getByText('1 presses')).toBeOnTheScreen();
});

/**
 * Includes hidden elements, as otherwise a sheet that is merely hidden would pass for one that has
 * gone.
 */
const sheet = () => screen.queryByText('close', { includeHiddenElements: true });

test('a sheet waits unseen while other screens cover its own, which sleeps meanwhile', async () => {
  const { store } = await openStore();
  const drawn: number[] = [];
  function First() {
    const [isOpen, setOpen] = useState(true);
    drawn.push(useAppSelector((state) => state.core.count));
    return (
      <Presented visible={isOpen} motion="none">
        <Text onPress={() => setOpen(false)}>close</Text>
      </Presented>
    );
  }
  await openStack(store, First);
  expect(sheet()).not.toBeNull();
  await go('second');
  await go('third');
  // An open sheet keeps a deep screen awake, so renders are counted after it has gone.
  await waitFor(() => expect(sheet()).toBeNull());
  const before = drawn.length;
  await act(async () => store.dispatch(dispatcher.changeCount(1)));
  expect(drawn).toHaveLength(before);

  await act(async () => container.dispatch(StackActions.popToTop()));
  // `isOpen` stayed true during the sleep, so the sheet is back without being opened again, and
  // its press still reaches the screen's state.
  await userEvent.press(screen.getByText('close'));
  await waitFor(() => expect(sheet()).toBeNull());
});
