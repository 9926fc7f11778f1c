import { randomFillSync, randomUUID } from 'node:crypto';
import { expoModule, SharedObject } from './expo.ts';
import { done, listening, silent } from './silent.ts';

export const ExpoCrypto = expoModule({
  getRandomBytes: (count: number) => randomFillSync(new Uint8Array(count)),
  getRandomValues: (into: Uint8Array) => void randomFillSync(into),
  randomUUID: () => randomUUID(),
});

/** The app encrypts by itself, but the library asks for these classes. */
export const ExpoCryptoAES = expoModule({ EncryptionKey: SharedObject, SealedData: SharedObject });

let copied = '';
export const ExpoClipboard = expoModule({
  async setStringAsync(text: string) {
    copied = text;
    return true;
  },
  getStringAsync: async () => copied,
});

const refuse = async () => ({ granted: false, status: 'denied', canAskAgain: false });

/** A seller who doesn't share where the phone is. */
export const ExpoLocation = expoModule({
  requestForegroundPermissionsAsync: refuse,
  requestBackgroundPermissionsAsync: refuse,
});

/** What the seller has allowed. */
export const permitted = new Set<string>();

export const PermissionsAndroid = {
  checkPermission: async () => false,
  async requestPermission(permission: string) {
    permitted.add(permission);
    return 'granted';
  },
  requestMultiplePermissions: async (all: string[]) =>
    Object.fromEntries(all.map((permission) => [permission, 'granted'])),
};

/** The addresses that were opened outside the app. */
export const opened: string[] = [];

const linking = {
  ...listening,
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: async (url: string) => opened.push(url) > 0,
  openSettings: done,
};
/** On Android, and on iPhones. */
export const IntentAndroid = linking;
export const LinkingManager = linking;

export const RNMapsAirModule = { getConstants: () => ({}) };
export const RNCWebViewModule = { shouldStartLoadWithLockIdentifier: silent };
export const RNSModule = { getConstants: () => ({}) };
