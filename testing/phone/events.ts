type Emitter = { emit(name: string, ...values: unknown[]): void };
type Module = Record<string, unknown>;

const callable: Record<string, Module | (() => Module)> = {};

/** Modules of the app that the phone itself calls. */
export const registerCallableModule = (name: string, module: Module | (() => Module)) => {
  callable[name] = module;
};

export function callableModule<Called>(name: string): Called {
  const module = callable[name];
  const loaded = typeof module === 'function' ? module() : module;
  return (loaded?.default ?? loaded) as Called;
}

/** Tells the app what happens on the phone. */
export const emit = (name: string, ...values: unknown[]) =>
  callableModule<Emitter>('RCTDeviceEventEmitter').emit(name, ...values);
