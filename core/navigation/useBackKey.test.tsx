/*
 * Mounts three handlers on one screen and one on a second, then presses the back key before,
 * during and after the second screen's visit, logging who was asked.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { pressBackKey } from '../../testing/gestures';
import { useBackKey } from './useBackKey';

const Stack = createNativeStackNavigator<{ room: undefined; photo: undefined }>();
const container = createNavigationContainerRef();

const calls: string[] = [];

function Part({ name, keeps = false }: { name: string; keeps?: boolean }) {
  // Logs before it answers, so a part that keeps the screen open is still listed.
  useBackKey(() => {
    calls.push(name);
    return keeps;
  });
  return <Text>{name}</Text>;
}

const Room = () => (
  <>
    <Part name="list" />
    <Part name="composer" keeps />
    <Part name="emoji" />
  </>
);

test('the back key asks the screen on top, its newest part first, until one keeps it', async () => {
  await render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="room" component={Room} />
        <Stack.Screen name="photo">{() => <Part name="photo" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pressBackKey();
  // "composer" returns true, so "list" is never asked. The splice also empties the log for the
  // next press.
  expect(calls.splice(0)).toEqual(['emoji', 'composer']);
  await act(async () => container.navigate('photo' as never));
  await pressBackKey();
  expect(calls.splice(0)).toEqual(['photo']);
  await act(async () => container.goBack());
  await pressBackKey();
  // Coming back into focus registers the parts again in their old order.
  expect(calls).toEqual(['emoji', 'composer']);
});
