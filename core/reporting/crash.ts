import { setErrorMessage } from '../../foundation/errors';
import { config } from '../../platform/config';
import { crash } from '../../platform/crash';
import { errors } from '../../platform/errors';
import { os } from '../../platform/os';
import { apiConfig } from '../../services/http/client';
import type { UserData } from '../../services/types/user';
import { describeUser, quietly } from './quietly';

/** Tags the crash reports with the signed-in user, or with nobody. */
export function onCrashlyticsSignIn(user?: UserData | null): Promise<void> {
  return quietly(async () => {
    const { id, ...attributes } = describeUser(user);
    try {
      crash.log(`User signed in with id ${id}`);
      await crash.setUser(id, { api_base_url: apiConfig.BASE_URL, ...attributes });
    } catch (error) {
      await crash.setUser(id, { crashlytics_error: setErrorMessage(error) });
    }
  });
}

export function crashlyticsLog(line: string) {
  void quietly(() => crash.log(line));
}

/** Ends the app, to try the way of a crash report from end to end. */
export function crashlyticsTest() {
  crash.crash();
}

/** Starts the service that collects errors. Call it once the first frame is up. */
export function startErrorReporting() {
  if (os !== 'android') return;
  void quietly(() =>
    errors.init({
      dsn: config('SENTRY_DSN'),
      environment: config('ENV_NAME'),
      maxBreadcrumbs: 50,
      debug: true,
    }),
  );
}

// A link's address repeats the parameters that were read from it.
const SECRET = /token|password|passphrase|^otp|^path$/i;
const mask = (key: string, value: unknown) => (SECRET.test(key) ? '***' : value);

/** The crash log's line for a screen, without the secrets that its parameters carry. */
export function routeLine(route: { name: string; params?: object }): string {
  let text: string;
  try {
    text = JSON.stringify(route, mask);
  } catch {
    // Callbacks and whole records travel in parameters; some refer to themselves.
    text = route.name;
  }
  return `current_route: ${text}`;
}
