import { setErrorMessage } from '../../foundation/errors';
import { config } from '../../platform/app/config';
import { os } from '../../platform/app/os';
import { crash } from '../../platform/reporting/crash';
import { errors } from '../../platform/reporting/errors';
import { SECRET_NAME } from '../../platform/storage/secrets';
import { untilIdle } from '../../platform/timing/untilIdle';
import { apiConfig } from '../../services/http/api';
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

let started: Promise<void> | undefined;

/** Starts the service that collects errors. Its code is large, so that the first screen goes first. */
export function startErrorReporting() {
  if (os !== 'android') return;
  started ??= quietly(async () => {
    await untilIdle();
    errors.init({
      dsn: config('SENTRY_DSN'),
      environment: config('ENV_NAME'),
      maxBreadcrumbs: 50,
      debug: true,
    });
  });
}

/** Tells the service of an error that the app has survived. */
export function reportError(error: unknown) {
  void quietly(async () => {
    await started;
    errors.report(error);
  });
}

/**
 * The crash log's line for a screen. Of its parameters only plain values are logged: the records
 * and callbacks that travel with them hold whole orders, with people's names and addresses.
 */
export function routeLine({ key, name, params }: { key?: string; name: string; params?: object }) {
  const logged = Object.entries(params ?? {})
    .filter(([, value]) => ['string', 'number', 'boolean'].includes(typeof value))
    .map(([field, value]) => [field, SECRET_NAME.test(field) ? '***' : withoutQuery(value)]);
  return `current_route: ${JSON.stringify({ key, name, params: params && Object.fromEntries(logged) })}`;
}

/** The address of a web page may carry a sign-in. */
const withoutQuery = (value: unknown) =>
  typeof value === 'string' ? value.replace(/[?#].*/s, '') : value;
