/*
 * Asks for permissions through the system's own dialogs: on Android by the lists in `ANDROID`, on
 * iOS for the location alone. The answers are dropped, so `ask` resolves alike after a grant and a
 * refusal.
 */
import {
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { PermissionsAndroid } from 'react-native';
import { inQueue } from '../timing/queue';
import { os } from './os';
import type { PermissionKind, Permissions } from './permissions.types';

export type { PermissionKind } from './permissions.types';

const { PERMISSIONS } = PermissionsAndroid;

const ANDROID = {
  camera: [PERMISSIONS.CAMERA],
  readFiles: [PERMISSIONS.READ_EXTERNAL_STORAGE],
  writeFiles: [PERMISSIONS.WRITE_EXTERNAL_STORAGE],
  location: [PERMISSIONS.ACCESS_FINE_LOCATION, PERMISSIONS.ACCESS_COARSE_LOCATION],
} as const satisfies Record<PermissionKind, unknown>;

async function request(kind: PermissionKind) {
  if (os === 'android') {
    // Each request waits for the answer to the one before, so the fine location is asked for
    // before the coarse.
    for (const permission of ANDROID[kind]) await PermissionsAndroid.request(permission);
  } else if (kind === 'location') {
    // iOS grants "always" only on top of "while in use".
    await requestForegroundPermissionsAsync();
    await requestBackgroundPermissionsAsync();
  }
}

export const permissions: Permissions = { ask: (kind) => inQueue(() => request(kind)) };
