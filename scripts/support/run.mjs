import { spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { stripVTControlCharacters } from 'node:util';

export const ROOT = fileURLToPath(new URL('../..', import.meta.url));

/** The project's own programs come first, its pinned Node too: the machine's may be too old. */
export const environment = (more = {}) => ({
  ...process.env,
  PATH: [join(ROOT, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
  // Keeps the tools from looking for servers that the build does not need.
  EXPO_OFFLINE: '1',
  ...more,
});

/** Starts a program from the project's root; `options` as for `spawn`. */
export const start = (command, args, { env, ...options } = {}) =>
  spawn(command, args, {
    cwd: ROOT,
    shell: process.platform === 'win32',
    ...options,
    env: environment(env),
  });

/** Runs a program to its end. Its output is kept as plain text, unless `options.stdio` says otherwise. */
export function run(command, args, options) {
  return new Promise((resolve) => {
    const child = start(command, args, { stdio: ['ignore', 'pipe', 'pipe'], ...options });
    let output = '';
    const keep = (text) => {
      output += text;
    };
    child.stdout?.setEncoding('utf8').on('data', keep);
    child.stderr?.setEncoding('utf8').on('data', keep);
    const end = (isDone) => resolve({ isDone, output: stripVTControlCharacters(output).trim() });
    child.on('error', (error) => {
      keep(error.message);
      end(false);
    });
    child.on('close', (code) => end(code === 0));
  });
}
