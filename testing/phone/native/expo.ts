type Listener = (...values: unknown[]) => void;

/** What all of Expo's native objects can do. */
export class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const all = this.#listeners.get(name) ?? new Set();
    this.#listeners.set(name, all.add(listener));
    return { remove: () => void all.delete(listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.#listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.#listeners.delete(name);
  }
  emit(name: string, ...values: unknown[]) {
    for (const listener of this.#listeners.get(name) ?? []) listener(...values);
  }
  listenerCount(name: string) {
    return this.#listeners.get(name)?.size ?? 0;
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}
export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {
  /** By it the libraries know a module that sends its events itself. */
  '__expo_module_name__' = 'a module';
}

/** A native module of Expo's with these functions and values. */
export const expoModule = <Members extends object>(members: Members) =>
  Object.assign(new NativeModule(), members);
