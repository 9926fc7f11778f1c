import { spawn } from 'node:child_process';
import { wholeAddresses } from './settings.ts';

const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'] as const;

/**
 * Runs the marketplace, anew after each change of its code, and an Expo command whose app asks it,
 * until either this process or that command ends. Gives the marketplace's address.
 */
export function develop(...command: string[]): string {
  const url = `http://127.0.0.1:${process.env.PORT ?? 4000}`;
  const env = { ...wholeAddresses(url), ...process.env, EXPO_NO_TELEMETRY: '1' };
  const watched = ['--watch', '--watch-preserve-output', 'scripts/market.ts'];
  const market = spawn('node', watched, { stdio: ['ignore', 'inherit', 'inherit'] });
  const expo = spawn('expo', command, { stdio: 'inherit', env });
  expo.on('close', (code) => {
    market.kill();
    process.exit(code ?? 0);
  });
  for (const signal of SIGNALS) process.on(signal, () => expo.kill());
  // npm's shell ends without passing a signal on.
  const shell = process.ppid;
  setInterval(() => process.ppid !== shell && expo.kill(), 1000);
  return url;
}
