import { workerData } from 'node:worker_threads';

export type Os = 'android' | 'ios';

/** What stays on the phone while the app is closed. */
export type Memory = {
  texts: Map<string, string>;
  files: Map<string, Uint8Array>;
  folders: Set<string>;
  /** What was photographed after the system had ended the app behind the camera. */
  photographed?: object;
  /** The tap on a notice that has started the app. */
  tapped?: object;
};

export type Start = {
  os: Os;
  bundle: string;
  road: string;
  /** Prints each step, and what shows after it. */
  tells: boolean;
  /** Of a phone on which the app has run before. */
  memory?: Memory;
};

export const start: Start = workerData;
export const isAndroid = start.os === 'android';
export const memory: Memory = start.memory ?? {
  texts: new Map(),
  files: new Map(),
  folders: new Set(),
};
