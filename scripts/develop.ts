import { spawn } from 'node:child_process';
import { wholeAddresses } from './addresses.ts';
import { openMarket } from './market.ts';

/** Opens the marketplace and runs an Expo command whose app asks it. Gives its address. */
export async function develop(...command: string[]): Promise<string> {
  const url = await openMarket();
  const env = { ...wholeAddresses(url), ...process.env, EXPO_NO_TELEMETRY: '1' };
  spawn('expo', command, { stdio: 'inherit', env }).on('close', (code) => process.exit(code ?? 0));
  return url;
}
