import { spawn } from 'node:child_process';

/** A command's whole output and whether it succeeded. */
export type Outcome = { ok: boolean; output: string };

const SETTINGS = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

type Settings = {
  env?: Record<string, string>;
  folder?: string;
  /** Given each line as it comes, for work that takes its time. */
  onLine?: (line: string) => void;
  /** The command itself shows what it does, with its progress; `output` stays empty. */
  isShown?: boolean;
};

export function run(command: string, args: string[], settings: Settings = {}) {
  const { env, folder, onLine, isShown = false } = settings;
  return new Promise<Outcome>((resolve) => {
    const child = spawn(command, args, {
      cwd: folder,
      // With `CI` set Expo shows no progress.
      env: { ...process.env, ...SETTINGS, ...(isShown && { CI: undefined }), ...env },
      stdio: isShown ? 'inherit' : 'pipe',
    });
    let output = '';
    let line = '';
    const keep = (part: Buffer) => {
      const text = part.toString();
      output += text;
      const lines = (line + text).split('\n');
      line = lines.pop() ?? '';
      for (const whole of lines) onLine?.(whole);
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => resolve({ ok: false, output: `${output}${error.message}\n` }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}
