/*
 * Runs the roads on each chosen system, each in a worker thread with a marketplace of its own. The
 * command may name systems and roads; a queue of jobs is then shared by as many loops as the
 * machine can run in parallel. Each job yields a list of faults, where an empty list means passed,
 * and the exit code tells whether any job failed.
 */
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { createMarketplace, type Marketplace } from '../../sandbox/marketplace.ts';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices.ts';
import { freshPhone, phoneBundle } from '../../scripts/build.ts';
import { inMemory } from '../../scripts/memory.ts';
import type { Os, Start } from './device.ts';
import type { Question } from './market.ts';
import type { Result } from './phone.ts';
import { answering } from './server.ts';

const here = import.meta.dirname;

/** A phone and a marketplace of its own for one road. */
async function walk(start: Start) {
  const market = createMarketplace({ seed: 'seller', control: true });
  // They would cover the order screens.
  market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
  const { faults, memory } = await open(start, market);
  // Memory in the result asks for a second start. It gets the same marketplace, so what the first
  // part changed there still holds, and the faults of both parts are joined.
  return memory ? [...faults, ...(await open({ ...start, memory }, market)).faults] : faults;
}

/** Runs the app until its part of the road is walked. */
function open(start: Start, market: Marketplace) {
  return new Promise<Result>((resolve) => {
    const phone = new Worker(join(here, 'phone.ts'), { workerData: start });
    const answer = answering(market, (message) => phone.postMessage(message), start.tells);
    phone.on('message', (message: Question | Result) => {
      // A message without faults is a question for the marketplace; one with them ends the run.
      if (!('faults' in message)) return void answer(message);
      resolve(message);
      return void phone.terminate();
    });
    phone.on('error', (error) => resolve({ faults: [String(error.stack ?? error)] }));
    // Also fires after terminate(), but by then the promise is settled and this changes nothing.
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
/**
 * chosen() returns the very same array when no road was named, so this is true only for named
 * roads.
 */
const tells = roads !== ROADS;

await inMemory(systems.map((os) => () => freshPhone(os)));
const jobs = roads.flatMap((road) =>
  systems.map((os) => ({ os, road, bundle: phoneBundle(os), tells })),
);

const counts = { passed: 0, failed: 0 };

async function work() {
  // Nothing is awaited between the test and shift(), so two loops can't take the same job.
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
