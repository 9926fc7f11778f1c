import { buildPhone, buildWeb } from './build.ts';
import { findChromium } from './chromium.ts';
import { checkNativeProjects } from './nativeProjects.ts';
import { type Outcome, run } from './run.ts';

const counts = { passed: 0, failed: 0 };

/** Shows what a step did; its own tests count one by one, a step without any as one. */
function report(name: string, { ok, output }: Outcome) {
  console.log(`\n== ${name}: ${ok ? 'passed' : 'FAILED'}`);
  const tests = output.match(/^Tests: .*$/m)?.[0] ?? output;
  const of = (word: string) =>
    [...tests.matchAll(new RegExp(`(\\d+) ${word}\\b`, 'g'))].reduce(
      (n, [, m]) => n + Number(m),
      0,
    );
  const hasTests = name.startsWith('tests');
  const failed = hasTests ? of('failed') : 0;
  counts.passed += hasTests ? of('passed') : Number(ok);
  counts.failed += ok ? 0 : Math.max(1, failed);
  if (!ok || hasTests) console.log(output.slice(-20_000));
}

async function journeys(): Promise<Outcome> {
  const chromium = await findChromium();
  if (!chromium) {
    return { ok: false, output: 'Install Chromium, or name one in CHROMIUM_PATH.' };
  }
  return run('playwright', ['test'], { env: { CHROMIUM_PATH: chromium } });
}

const [types, lint] = [run('npm', ['run', 'types']), run('npm', ['run', 'lint'])];
const [web, android, ios] = [buildWeb(), buildPhone('android'), buildPhone('ios')];
report('types', await types);
report('lint and imports', await lint);
report('browser app', await web);
report('Android bundle', await android);
report('iOS bundle', await ios);
if ((await android).ok && (await ios).ok) {
  report('tests on the phones', await run('node', ['testing/phone/run.ts']));
}

// Alone: a first run translates every module, and its tests would wait for the builds.
report('tests of the code', await run('jest', []));
report('Android and iOS project', await checkNativeProjects());

// Alone: a browser keeps the real time.
if ((await web).ok) report('tests in the browser', await journeys());

console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exitCode = counts.failed ? 1 : 0;
