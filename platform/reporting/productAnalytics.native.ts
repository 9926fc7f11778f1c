/*
 * Sends events to Mixpanel through one shared client, made at the first event once the app is idle
 * or five seconds have passed.
 */
import { Mixpanel } from 'mixpanel-react-native';
import { config } from '../app/config';
import { untilIdle } from '../timing/untilIdle';
import type { ProductAnalytics } from './reporting.types';

let client: Promise<Mixpanel> | undefined;

async function connect() {
  await untilIdle();
  const mixpanel = new Mixpanel(config('MIXPANEL_KEY'), true);
  await mixpanel.init();
  return mixpanel;
}

export const productAnalytics: ProductAnalytics = {
  async track(name, properties) {
    // Events that come during the connecting await the same promise.
    client ??= connect();
    try {
      (await client).track(name, properties);
    } catch (error) {
      // The next event tries again.
      client = undefined;
      throw error;
    }
  },
};
