import { spawn } from 'node:child_process';

/** A command's whole output and whether it succeeded. */
export type Outcome = { ok: boolean; output: string };

const environment = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

type Settings = { env?: Record<string, string>; folder?: string };

export function run(command: string, args: string[], { env, folder }: Settings = {}) {
  return new Promise<Outcome>((resolve) => {
    const child = spawn(command, args, { cwd: folder, env: { ...environment, ...env } });
    let output = '';
    const keep = (part: Buffer) => (output += part.toString());
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', (error) => resolve({ ok: false, output: `${output}${error.message}\n` }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}
