import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { createMarketplace, type Marketplace } from '../../sandbox/marketplace.ts';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices.ts';
import { freshPhone, phoneBundle } from '../../scripts/build.ts';
import type { Os, Start } from './device.ts';
import type { Answer, Question, Received, Sent, StreamPart } from './market.ts';
import type { Result } from './phone.ts';

const here = import.meta.dirname;

function formOf(parts: Exclude<Sent['body'], string | Uint8Array | undefined>) {
  const form = new FormData();
  for (const { name, text, bytes, type, file } of parts) {
    if (text !== undefined) form.append(name, text);
    else form.append(name, new File([new Uint8Array(bytes ?? [])], file ?? '', { type }));
  }
  return form;
}

let streams = 0;

async function follow(
  stream: number,
  body: ReadableStream<Uint8Array>,
  tell: (part: StreamPart) => void,
) {
  for await (const bytes of body) tell({ stream, bytes });
  tell({ stream });
}

/** The phone's way to the marketplace, which stands for all servers. */
async function receive(
  market: Marketplace,
  { method, url, headers, body }: Sent,
  tell: (part: StreamPart) => void,
): Promise<Received> {
  const sent = new Headers(headers);
  if (Array.isArray(body)) sent.delete('content-type');
  const answer = await market.app.request(url, {
    method,
    headers: sent,
    body: Array.isArray(body) ? formOf(body) : (body as BodyInit | undefined),
  });
  const heard = { status: answer.status, headers: [...answer.headers] };
  const goesOn = answer.headers.get('content-type')?.startsWith('text/event-stream');
  if (!goesOn || !answer.body)
    return { ...heard, bytes: new Uint8Array(await answer.arrayBuffer()) };
  const stream = ++streams;
  void follow(stream, answer.body, tell);
  return { ...heard, bytes: new Uint8Array(), stream };
}

/** Calls one of the marketplace's functions for a road. */
function call(market: object, path: string[], args: unknown[]) {
  const name = path.at(-1) ?? '';
  const owner = path.slice(0, -1).reduce<object>((from, key) => Reflect.get(from, key), market);
  return Reflect.get(owner, name).apply(owner, args);
}

/** A phone and a marketplace of its own for one road. */
async function walk(start: Start) {
  const market = createMarketplace({ seed: 'seller', control: true });
  // They would cover the order screens.
  market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
  const { faults, memory } = await open(start, market);
  return memory ? [...faults, ...(await open({ ...start, memory }, market)).faults] : faults;
}

/** Runs the app until its part of the road is walked. */
function open(start: Start, market: Marketplace) {
  return new Promise<Result>((resolve) => {
    const phone = new Worker(join(here, 'phone.ts'), { workerData: start });
    const tell = (message: Answer | StreamPart) => phone.postMessage(message);
    const all = {
      ...market,
      async receive(sent: Sent) {
        const answer = await receive(market, sent, tell);
        if (start.tells) console.log(`  ${answer.status} ${sent.method} ${sent.url}`);
        return answer;
      },
    };
    phone.on('message', async (message: Question | Result) => {
      if ('faults' in message) {
        resolve(message);
        return void phone.terminate();
      }
      const { id, path, args } = message;
      try {
        tell({ id, value: await call(all, path, args) });
      } catch (error) {
        tell({ id, error: String(error) });
      }
    });
    phone.on('error', (error) => resolve({ faults: [String(error.stack ?? error)] }));
    phone.on('exit', () => resolve({ faults: ['The phone switched itself off'] }));
  });
}

/** The longest begins first. */
const ROADS = readdirSync(join(here, 'roads'))
  .map((name) => name.replace('.ts', ''))
  .sort((a, b) => Number(b === 'screens') - Number(a === 'screens'));
const SYSTEMS: Os[] = ['android', 'ios'];

/** Those named in the command, else all. */
const chosen = <Name extends string>(all: Name[]) => {
  const named = all.filter((name) => process.argv.includes(name));
  return named.length > 0 ? named : all;
};
const [systems, roads] = [chosen(SYSTEMS), chosen(ROADS)];
const tells = roads !== ROADS;

await Promise.all(systems.map(freshPhone));
const jobs = roads.flatMap((road) =>
  systems.map((os) => ({ os, road, bundle: phoneBundle(os), tells })),
);

const counts = { passed: 0, failed: 0 };

async function work() {
  for (let job = jobs.shift(); job; job = jobs.shift()) {
    const begin = performance.now();
    const faults = await walk(job);
    const seconds = ((performance.now() - begin) / 1000).toFixed(1);
    counts[faults.length > 0 ? 'failed' : 'passed']++;
    console.log(`${faults.length > 0 ? 'FAILED' : 'passed'} ${job.os} ${job.road} (${seconds} s)`);
    for (const fault of faults) console.log(`  ${fault.replaceAll('\n', '\n    ')}`);
  }
}

await Promise.all(Array.from({ length: availableParallelism() }, work));
console.log(`Tests: ${counts.passed} passed, ${counts.failed} failed`);
process.exit(counts.failed > 0 ? 1 : 0);
