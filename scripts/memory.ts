import { totalmem } from 'node:os';

const GB = 2 ** 30;

/** Three builds side by side take up to 9 GB, beside what else the machine does. */
export const buildsFitTogether = totalmem() > 14 * GB;

type Sparing = { args: string[]; env: Record<string, string> };

/** For one build at a time on a laptop of 8 GB: slower, but it ends. */
export const sparing: Sparing = buildsFitTogether
  ? { args: [], env: {} }
  : { args: ['--max-workers', '2'], env: { NODE_OPTIONS: '--max-old-space-size=2048' } };
