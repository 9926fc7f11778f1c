/** A remote value read two ways. A key that nobody knows reads as '' and false. */
export type RemoteValue = { text: string; bool: boolean };

export type RemoteConfig = {
  /**
   * Takes over the service's values, unless those at hand are younger than `maxAgeSec`. Rejects
   * when the service can't be reached; what was known before then still holds.
   */
  fetchAndActivate(options: { timeoutMs: number; maxAgeSec: number }): Promise<void>;
  value(key: string): RemoteValue;
  /** Adds to the values that hold for keys the service doesn't know. */
  setDefaults(defaults: Record<string, string | boolean>): void;
};
