import { readFileSync } from 'node:fs';
import { runInThisContext } from 'node:vm';
import { parentPort } from 'node:worker_threads';
import type { ConfigKey } from '../../platform/app/config.ts';
import { later, timeGlobals } from './clock.ts';
import { type Memory, memory, start } from './device.ts';
import { nativeFabricUIManager } from './drawing.ts';
import { becomePhone } from './engine.ts';
import { callableModule, registerCallableModule } from './events.ts';
import { enablePromiseRejectionTracker, fault, takeFaults } from './faults.ts';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './native/expo.ts';
import * as modules from './native/index.ts';
import { showApp } from './native/notifications.ts';

/** A road is fine when it leaves no faults. With a memory it goes on after a new start of the app. */
export type Result = { faults: string[]; memory?: Memory };

type Road = {
  road(): Promise<void>;
  afterRestart?(): Promise<void>;
  /** Of another build than the one for developers. */
  settings?: Partial<Record<ConfigKey, string>>;
};

type AppRegistry = { runApplication(name: string, settings: object): void };

const WARNING = 2;

const phoneGlobals = {
  ...timeGlobals,
  nativeFabricUIManager,
  nativeModuleProxy: modules,
  nativeLoggingHook(message: string, level: number) {
    if (level >= WARNING) fault('the console says', message);
  },
  __nativeComponentRegistry__hasComponent: () => true,
  HermesInternal: {
    hasPromise: () => true,
    getRuntimeProperties: () => ({}),
    enablePromiseRejectionTracker,
  },
  RN$Bridgeless: true,
  RN$enableMicrotasksInReact: true,
  // Of the views' older descriptions: it has none of those that libraries may go without.
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  RN$registerCallableModule: registerCallableModule,
  RN$handleException(error: unknown) {
    fault('nobody caught', error);
    return true;
  },
  expo: {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    uuidv4: modules.ExpoCrypto.randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    expoModulesCoreVersion: { version: '58' },
    reloadAppAsync: async () => undefined,
  },
};

/** The app's code with other settings: the bundler writes each value where the app reads it. */
function withSettings(code: string, settings: NonNullable<Road['settings']>) {
  return Object.entries(settings).reduce((changed, [name, value]) => {
    const line = new RegExp(`^( +${name}: )(undefined|".*"),$`, 'm');
    if (!line.test(changed)) throw new Error(`The app has no setting ${name}`);
    return changed.replace(line, (_, field) => `${field}${JSON.stringify(value)},`);
  }, code);
}

async function walk() {
  const { road, afterRestart, settings = {} }: Road = await import(`./roads/${start.road}.ts`);
  const bundle = withSettings(readFileSync(start.bundle, 'utf8'), settings);
  becomePhone();
  Object.assign(globalThis, phoneGlobals);
  runInThisContext(bundle, { filename: 'app.js' });
  await later(50);
  const registry = callableModule<AppRegistry>('AppRegistry');
  registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  await later(2500);
  if (start.memory) {
    await afterRestart?.();
    return undefined;
  }
  await road();
  if (!afterRestart) return undefined;
  // The system ends an app while another one shows.
  showApp(false);
  await later(500);
  return memory;
}

const left = await walk().catch((error: unknown) => void fault(error));
parentPort?.postMessage({ faults: takeFaults(), memory: left } satisfies Result);
