import { files } from '../../files/files';
import { listeners } from '../../listeners';
import type { CloudApp, CloudApps, CloudUser } from '../cloud.types';
import { ask } from './ask';
import { createDb } from './db';

const apps = new Map<string, CloudApp>();

/** The stand-in marketplace in the cloud's place, for builds without a project of their own. */
export const cloudApps: CloudApps = {
  find: (name) => apps.get(name),
  create(name) {
    if (apps.has(name)) throw new Error(`The app ${name} exists already`);
    const app = createApp();
    apps.set(name, app);
    return app;
  },
};

function createApp(): CloudApp {
  let session: { token: string; user: CloudUser } | undefined;
  const subscribers = listeners<[CloudUser | null]>();
  const token = () => session?.token ?? '';
  const { userChanged, ...db } = createDb(token);

  function change(next: typeof session) {
    const isSameUser = next?.user.uid === session?.user.uid;
    session = next;
    // A further sign-in of the same user is no news.
    if (isSameUser) return;
    userChanged();
    subscribers.notify(next?.user ?? null);
  }

  return {
    db,
    auth: {
      async signIn(customToken) {
        const user = await ask<CloudUser>('', 'POST', 'sign-in', { token: customToken });
        change({ token: customToken, user });
        return { user };
      },
      async signOut() {
        if (session) change(undefined);
      },
      onChange(listener) {
        const stop = subscribers.add(listener);
        let isOver = false;
        void Promise.resolve().then(() => !isOver && listener(session?.user ?? null));
        return () => {
          isOver = true;
          stop();
        };
      },
    },
    files: {
      async upload(path, { uri, type }) {
        // The phone sends its own files by what they are called there, so the rest goes beside it.
        const form = new FormData();
        form.append('file', await files.read(uri));
        form.append('name', path.replace(/^.*\//, ''));
        form.append('type', type);
        const { address } = await ask<{ address: string }>(token(), 'POST', 'files', form);
        return address;
      },
    },
  };
}
