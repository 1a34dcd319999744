import { spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { stripVTControlCharacters } from 'node:util';

export const ROOT = fileURLToPath(new URL('../..', import.meta.url));

/**
 * Puts the project's binaries first on the PATH, including its pinned Node: the system's may be too
 * old.
 */
const environment = (overrides = {}) => ({
  ...process.env,
  PATH: [join(ROOT, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
  // Stops Expo from contacting servers that the build does not need.
  EXPO_OFFLINE: '1',
  ...overrides,
});

const isWindows = process.platform === 'win32';

/** Spawns a command in the project root; takes the options of `spawn`. */
export const start = (command, args, { env, ...options } = {}) =>
  // On Windows the binaries are scripts, which only a shell runs. It gets the arguments as one text.
  spawn(command, isWindows ? args.map((argument) => `"${argument}"`) : args, {
    cwd: ROOT,
    shell: isWindows,
    ...options,
    env: environment(env),
  });

/**
 * Runs a command to completion and captures its output as plain text, unless `options.stdio` is
 * set.
 */
export function run(command, args, options) {
  return new Promise((resolve) => {
    const child = start(command, args, { stdio: ['ignore', 'pipe', 'pipe'], ...options });
    let output = '';
    const append = (text) => {
      output += text;
    };
    child.stdout?.setEncoding('utf8').on('data', append);
    child.stderr?.setEncoding('utf8').on('data', append);
    const end = (isDone) => resolve({ isDone, output: stripVTControlCharacters(output).trim() });
    child.on('error', (error) => {
      append(error.message);
      end(false);
    });
    child.on('close', (code) => end(code === 0));
  });
}
