import { equal } from 'node:assert/strict';
import { isAndroid } from '../device.ts';
import { press, see, type } from '../hands.ts';
import { firebase } from '../native/firebase.ts';
import { reporting } from '../native/reporting.ts';
import { settings as cloud } from './chatCloud.ts';

firebase.values = {};

/** What a release has beside its addresses, and a build for developers has not. */
export const settings = {
  ...cloud,
  ENV: 'prod',
  ENV_NAME: 'production',
  SENTRY_DSN: 'https://key@errors.example/1',
  MIXPANEL_KEY: 'key',
  MAPS_KEY: 'key',
  PLACES_API_KEY: 'key',
  GEOCODING_API_KEY: 'key',
  GOOGLE_WEB_CLIENT_ID: 'web.apps.example',
  GOOGLE_IOS_CLIENT_ID: 'phone.apps.example',
};

/** The app starts as it goes out, and its errors are reported. */
export async function road() {
  await press('Masuk');
  await type('Email', 'budi@majujaya.example');
  await type('Kata sandi', 'Rahasia123');
  await press('Login');
  await see('Beranda');
  await press(/^Chat/);
  await see(/^Rina/);
  equal(reporting.to, isAndroid ? settings.SENTRY_DSN : '');
}

/** The seller is still signed in. */
export async function afterRestart() {
  await see('Beranda');
}
