type Hear = (...values: unknown[]) => void;

/** What all of Expo's native objects can do. */
export class EventEmitter {
  #hearing = new Map<string, Set<Hear>>();

  addListener(name: string, hear: Hear) {
    const all = this.#hearing.get(name) ?? new Set();
    this.#hearing.set(name, all.add(hear));
    return { remove: () => void all.delete(hear) };
  }
  removeListener(name: string, hear: Hear) {
    this.#hearing.get(name)?.delete(hear);
  }
  removeAllListeners(name: string) {
    this.#hearing.delete(name);
  }
  emit(name: string, ...values: unknown[]) {
    for (const hear of this.#hearing.get(name) ?? []) hear(...values);
  }
  listenerCount(name: string) {
    return this.#hearing.get(name)?.size ?? 0;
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
