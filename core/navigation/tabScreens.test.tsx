/*
 * Renders a tab navigator inside a root stack and checks that a move made from a tab's screen acts
 * on the root stack, where "help" is registered.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef, useNav } from './navigation';

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

function Home() {
  const nav = useNav();
  return (
    <>
      <Text onPress={() => nav.replace('help')}>replace</Text>
      <Text onPress={() => nav.popTo('help')}>popTo</Text>
      <Text onPress={() => nav.reset('help')}>reset</Text>
    </>
  );
}

const Drawer = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Beranda" component={Home} />
  </Tabs.Navigator>
);

// Each name is also the label of the text in Home that makes the move, so one string picks the
// press.
test.each(['replace', 'popTo', 'reset'])('the screen of a tab can %s', async (move) => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="drawer" component={Drawer} />
        <Root.Screen name="help">{() => null}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  await userEvent.press(screen.getByText(move));
  // The tabs must be gone too: with "drawer" left below, the list would be drawer, help.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['help']);
});
