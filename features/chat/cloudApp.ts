import { NETWORK_ERROR } from '../../foundation/errors';
import { config } from '../../platform/app/config';
import { os } from '../../platform/app/os';
import { type CloudApp, type CloudOptions, loadCloud } from '../../platform/cloud/cloud';
import { UserError } from '../../platform/userError';
import { beforeRetry } from '../../platform/web/missingCode';

/** The chat has an app of its own in the cloud, apart from that of pushes and reports. */
const NAME = 'VornaCore';

let options: CloudOptions | undefined;

/** An empty setting counts as none: the client would take it for an address. */
function chatAppOptions(): CloudOptions {
  const all = {
    apiKey: config(os === 'ios' ? 'FIREBASE_CORE_API_KEY_IOS' : 'FIREBASE_CORE_API_KEY'),
    authDomain: config('FIREBASE_CORE_AUTH_DOMAIN'),
    projectId: config('FIREBASE_CORE_PROJECT_ID'),
    storageBucket: config('FIREBASE_CORE_STORAGE_BUCKET'),
    messagingSenderId: config('FIREBASE_CORE_MESSAGING_SENDER_ID'),
    appId: config(os === 'ios' ? 'FIREBASE_CORE_APP_ID_IOS' : 'FIREBASE_CORE_APP_ID'),
    measurementId: config('FIREBASE_CORE_MEASUREMENT_ID'),
    databaseURL: config('FIREBASE_CORE_DATABASE_URL'),
  };
  return Object.fromEntries(Object.entries(all).filter(([, value]) => value));
}

/**
 * Notes the settings of the chat's app. The first connection registers it: no start of the app
 * waits for the client, or loads it for a seller who opens no chat.
 */
export async function initializeApps(): Promise<CloudOptions | Error> {
  if (options) return new Error('error initializeApp');
  options = chatAppOptions();
  return options;
}

/** What the seller reads of a failure: the client's own texts are for developers. */
export const failureText = (error: unknown): string =>
  error instanceof UserError ? error.message : NETWORK_ERROR.SERVER_ERROR.message;

let lacksClient = false;

/**
 * For every "Coba Lagi" of the chat. After an update of the app the client's file may be gone for
 * good: then the page loads anew.
 */
export const renewClient = () => void (lacksClient && beforeRetry());

export async function chatApp(): Promise<CloudApp> {
  lacksClient = true;
  const apps = await loadCloud();
  lacksClient = false;
  options ??= chatAppOptions();
  return apps.find(NAME) ?? apps.create(NAME, options);
}
