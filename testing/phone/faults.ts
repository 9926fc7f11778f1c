import process from 'node:process';

/** What the libraries say of a build for tests. */
const EXPECTED = [/No DSN (was )?provided/];

const faults: string[] = [];
let step = 'the start';

/** Says what the seller does, so that a fault shows when it came. */
export const begin = (what: string) => {
  step = what;
};

const describe = (what: unknown): string =>
  what instanceof Error ? (what.stack ?? what.message) : String(what);

/** Notes what a seller would suffer from, or a developer would have to look into. */
export function fault(...what: unknown[]) {
  const text = what.map(describe).join(': ').slice(0, 1500);
  if (!EXPECTED.some((expected) => expected.test(text))) faults.push(`At ${step}: ${text}`);
}

type Tracker = { onUnhandled(id: number, error: unknown): void };

/** Lets the app hear of each promise that failed and that nobody waits for. */
export function enablePromiseRejectionTracker({ onUnhandled }: Tracker) {
  let count = 0;
  process.on('unhandledRejection', (error) => {
    fault('nobody caught', error);
    onUnhandled(++count, error);
  });
}

/** Those since the last call. */
export const takeFaults = () => faults.splice(0);
