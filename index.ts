/*
 * Runs `start` as the bundle loads and registers the component it returns with Expo as the root.
 */
import { registerRootComponent } from 'expo';
import { start } from './app/start';

registerRootComponent(start());
