import { parentPort } from 'node:worker_threads';
import type { Marketplace } from '../../sandbox/marketplace.ts';

/** A field of a form, or a file in it. */
export type Part = {
  name: string;
  text?: string;
  bytes?: Uint8Array;
  type?: string;
  file?: string;
};
export type Sent = {
  method: string;
  url: string;
  headers: [string, string][];
  body?: string | Uint8Array | Part[];
};
export type Received = {
  status: number;
  headers: [string, string][];
  bytes: Uint8Array;
  /** Of an answer that goes on: its parts come by `follow`. */
  stream?: number;
};

export type Question = { id: number; path: string[]; args: unknown[] };
export type Answer = { id: number; value?: unknown; error?: string };
/** What came of an answer that goes on; without bytes it has ended. */
export type StreamPart = { stream: number; bytes?: Uint8Array };

/** The same functions, answered later. */
type Remote<Of> = {
  [Key in keyof Of]: Of[Key] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Promise<Awaited<Result>>
    : Remote<Of[Key]>;
};

const waiting = new Map<number, (answer: Answer) => void>();
let lastId = 0;

const following = new Map<number, (bytes?: Uint8Array) => void>();

export const follow = (stream: number, listener: (bytes?: Uint8Array) => void) =>
  following.set(stream, listener);

parentPort?.on('message', (message: Answer | StreamPart) => {
  if ('stream' in message) {
    following.get(message.stream)?.(message.bytes);
    return;
  }
  waiting.get(message.id)?.(message);
  waiting.delete(message.id);
});

export const isWaiting = () => waiting.size > 0;

async function ask(path: string[], args: unknown[]) {
  const id = ++lastId;
  const { value, error } = await new Promise<Answer>((resolve) => {
    waiting.set(id, resolve);
    parentPort?.postMessage({ id, path, args } satisfies Question);
  });
  if (error !== undefined) throw new Error(error);
  return value;
}

const remote = (path: string[]): unknown =>
  new Proxy(() => undefined, {
    get: (_, name) => (typeof name === 'string' ? remote([...path, name]) : undefined),
    apply: (_target, _self, args) => ask(path, args),
  });

/**
 * The stand-in marketplace of this road. It runs beside the phone, as it needs what the phone's
 * engine lacks: what its functions are given and give are copies.
 */
export const market = remote([]) as Remote<Marketplace & { receive(request: Sent): Received }>;
