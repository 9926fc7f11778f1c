import { type FirebaseApp, initializeApp } from 'firebase/app';
import {
  inMemoryPersistence,
  initializeAuth,
  onAuthStateChanged,
  signInWithCustomToken,
  signOut,
} from 'firebase/auth';
import { initializeFirestore } from 'firebase/firestore';
import { getDownloadURL, getStorage, ref, uploadBytes } from 'firebase/storage';
import { fileBlob } from '../files/fileBlob';
import type { CloudApp, CloudApps } from './cloud.types';
import { createDb } from './firebaseDb';

/** How long a file is tried again without a connection. One that is on its way may take longer. */
const RETRY_MS = 10_000;

const apps = new Map<string, CloudApp>();

/** The real cloud. */
export const cloudApps: CloudApps = {
  find: (name) => apps.get(name),
  create(name, options) {
    if (apps.has(name)) throw new Error(`The app ${name} exists already`);
    const app = servicesOf(initializeApp(options, name));
    apps.set(name, app);
    return app;
  },
};

function servicesOf(app: FirebaseApp): CloudApp {
  // The marketplace signs the seller in again at each start, and nothing of it may stay behind.
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  const storage = getStorage(app);
  storage.maxUploadRetryTime = RETRY_MS;
  storage.maxOperationRetryTime = RETRY_MS;
  return {
    db: createDb(initializeFirestore(app, { ignoreUndefinedProperties: true })),
    auth: {
      async signIn(customToken) {
        const { user } = await signInWithCustomToken(auth, customToken);
        return { user: { uid: user.uid } };
      },
      signOut: () => signOut(auth),
      onChange: (callback) =>
        onAuthStateChanged(auth, (user) => callback(user && { uid: user.uid })),
    },
    files: {
      async upload(path, { uri, type }) {
        const settings = { contentType: type };
        const stored = await uploadBytes(ref(storage, path), await fileBlob(uri), settings);
        return getDownloadURL(stored.ref);
      },
    },
  };
}
