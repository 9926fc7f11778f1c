import { totalmem } from 'node:os';

const GB = 2 ** 30;

/** Three builds side by side take up to 9 GB, beside what else the machine does. */
const buildsFitTogether = totalmem() > 14 * GB;

/** Runs builds side by side, or one after the other where the memory is too small for that. */
export async function inMemory<Result>(builds: (() => Promise<Result>)[]): Promise<Result[]> {
  if (buildsFitTogether) return Promise.all(builds.map((build) => build()));
  const results: Result[] = [];
  for (const build of builds) results.push(await build());
  return results;
}

type Sparing = { args: string[]; env: Record<string, string> };

/** For one build at a time on a laptop of 8 GB: slower, but it ends. */
export const sparing: Sparing = buildsFitTogether
  ? { args: [], env: {} }
  : { args: ['--max-workers', '2'], env: { NODE_OPTIONS: '--max-old-space-size=2048' } };
