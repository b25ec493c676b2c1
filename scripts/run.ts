import { spawn } from 'node:child_process';

/** Expo asks its servers for nothing that a build needs. */
const OFFLINE = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

interface RunOptions {
  env?: Record<string, string>;
  cwd?: string;
  /** Shows the output only if the command fails. */
  quiet?: boolean;
  /** Takes the output in the terminal's place. */
  onOutput?(text: string): void;
}

/** Runs one of our own command lines to its end, and rejects when it fails. */
export function run(command: string, { env, cwd, quiet, onOutput }: RunOptions = {}): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = spawn(command, {
      shell: true,
      cwd,
      stdio: quiet || onOutput ? 'pipe' : 'inherit',
      env: { ...process.env, ...OFFLINE, ...env },
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr])
      stream?.setEncoding('utf8').on('data', (text: string) => {
        if (onOutput) onOutput(text);
        else output += text;
      });
    child.on('error', reject);
    child.on('close', (status) => (status === 0 ? resolve() : reject(new Error(`${output}\`${command}\` failed.`))));
  });
}

export function describeFailure(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  if ('code' in error && error.code === 'EADDRINUSE' && 'port' in error) {
    return `Port ${error.port} is in use: stop what holds it, or set TAVORIN_PORT to the first of four free ports.`;
  }
  return error.message;
}

/** A script's failure is a message that says what to do, not a stack trace. */
export function main(script: () => Promise<void>): void {
  script().catch((error) => {
    console.error(describeFailure(error));
    process.exit(1);
  });
}
