import { buildPhone, buildWeb } from './build.ts';
import { findChromium } from './chromium.ts';
import { inMemory } from './memory.ts';
import { checkNativeProjects } from './nativeProjects.ts';
import { type Outcome, run } from './run.ts';

const counts = { passed: 0, failed: 0 };
const reasons = new Set<string>();

/** As the runners begin what they say of a failed test, and the lines below it. */
const REASON = /^(?: {2}(?:● |\d+\) )|FAILED ).*(?:\n.*){0,14}/gm;

/** How many tests say so in the runners' closing lines. */
function countOf(word: string, output: string) {
  const closing = output.match(/^Tests: .*$/m)?.[0] ?? output;
  const found = [...closing.matchAll(new RegExp(`(\\d+) ${word}\\b`, 'g'))];
  return found.reduce((sum, [, count]) => sum + Number(count), 0);
}

/** Says that a step begins, and how it ended; its own tests count one by one, a step without any as one. */
async function step(name: string, work: () => Promise<Outcome>): Promise<boolean> {
  const begun = Date.now();
  console.log(`-- ${name} ...`);
  const { ok, output } = await work();
  const seconds = Math.round((Date.now() - begun) / 1000);
  console.log(`== ${name}: ${ok ? 'passed' : 'FAILED'} after ${seconds} s`);
  const hasTests = name.startsWith('tests');
  counts.passed += hasTests ? countOf('passed', output) : Number(ok);
  counts.failed += ok ? 0 : Math.max(1, hasTests ? countOf('failed', output) : 0);
  if (!ok) {
    console.log(output.slice(-20_000));
    for (const one of output.match(REASON) ?? [`${name}\n${output.slice(-600)}`]) reasons.add(one);
  }
  return ok;
}

/** A runner whose files or tests show as they end. */
const tests = (command: string, args: string[], env?: Record<string, string>) =>
  run(command, args, {
    env,
    onLine: (line) =>
      /^(PASS|FAIL|Tests:)|^\s+[✓✘]|^\s+\d+ (passed|failed)/.test(line) && console.log(line),
  });

async function journeys(): Promise<Outcome> {
  if (!(await findChromium())) {
    return { ok: false, output: 'Install Chromium, or name one in CHROMIUM_PATH.' };
  }
  return tests('playwright', ['test']);
}

/**
 * On a new machine each of the processes that test the code would translate every module for itself.
 * This test opens all screens: what one process keeps of it beside the builds spares the others a minute.
 */
const translateForTests = async () =>
  (await run('jest', ['app/screens.test.tsx', '--maxWorkers=1'])).ok;

await Promise.all([
  step('types', () => run('npm', ['run', 'types'])),
  step('lint and imports', () => run('npm', ['run', 'lint'])),
]);
const [web, android, ios] = await inMemory([
  () => step('browser app', buildWeb),
  () => step('Android bundle', () => buildPhone('android')),
  () => step('iOS bundle', () => buildPhone('ios')),
  translateForTests,
]);
if (android && ios)
  await step('tests on the phones', () => tests('node', ['testing/phone/run.ts']));

// Alone: its tests would wait for the builds.
await step('tests of the code', () =>
  // Each of its processes gives back the memory of a file's tests when they have ended.
  tests('jest', ['--logHeapUsage'], { NODE_OPTIONS: '--expose-gc' }),
);
await step('Android and iOS project', checkNativeProjects);

// Alone: a browser keeps the real time.
if (web) await step('tests in the browser', journeys);

// Last, as a long log is often cut in the middle.
console.log([...reasons].slice(0, 5).join('\n\n'));
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exitCode = counts.failed ? 1 : 0;
