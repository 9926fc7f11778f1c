/*
 * Writes a tiny Expo project from the two constants below and returns its absolute path, for use
 * as the folder of a build. Each call starts over, so builds made in that folder before are lost.
 */
import { mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

/**
 * Tabs inside a native stack bring both navigators into the bundle. The text is written out as
 * index.js, and `createElement` spares it JSX.
 */
const SOURCE = `
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { createElement as h } from 'react';
import { Text } from 'react-native';

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Empty = () => h(Text, null, 'Kosong');
const Home = () => h(Tabs.Navigator, null, h(Tabs.Screen, { name: 'Beranda', component: Empty }));

registerRootComponent(() =>
  h(NavigationContainer, null, h(Stack.Navigator, null, h(Stack.Screen, { name: 'Home', component: Home }))),
);
`;

const PLACE = {
  name: 'Empty',
  slug: 'empty',
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single' },
};

/**
 * Writes an app of the same versions with the same navigation that shows one word: what our own
 * code costs is the difference.
 */
export function writeEmptyApp(): string {
  const folder = resolve('dist/empty');
  // Has to come first: `symlinkSync` throws if the link of an earlier run is still there. Only the
  // link is removed, not the packages behind it.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'index.js'), SOURCE);
  writeFileSync(join(folder, 'package.json'), '{ "name": "empty", "main": "index.js" }');
  writeFileSync(join(folder, 'app.json'), JSON.stringify({ expo: PLACE }));
  // The link makes both apps use the same installed packages. Its target is absolute, as a
  // relative one would be looked up from inside dist/empty.
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  return folder;
}
