import dayjs from 'dayjs';
import { addLogSink, logger } from '@/core/logger';
import { isValidString } from '@/core/strings';
import {
  appendFile,
  deleteFile,
  fileExists,
  fileInfo,
  listFiles,
  moveFile,
  readEndOfFile,
  writeFile,
} from './files';

/** Logging is on while this file exists, so the choice survives a restart without a setting. */
export const debugToFileName = 'debug.txt';

const MAX_FILE_SIZE = 52_428_800;
const MAX_READ_SIZE = 1_000_000;
/** The logger redacts secret fields, but a token can also appear inside a string. */
const TOKENS = /\beyJ[\w-]+(?:\.[\w-]*)*/g;

let lastTask: Promise<unknown> = Promise.resolve();
let stopListening: (() => void) | undefined;

/** Runs file operations one at a time, in call order. */
function enqueue<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
  const result = lastTask.then(task).catch((error) => {
    // biome-ignore lint/suspicious/noConsole: the logger would write to this file again
    console.error('Debug log:', error);
    return undefined;
  });
  lastTask = result;
  return result;
}

function toText(part: unknown): string | undefined {
  if (isValidString(part)) return part.includes('font-weight') ? undefined : part;
  if (part instanceof Error) return part.stack ?? String(part);
  return typeof part === 'object' && part !== null ? JSON.stringify(part) : undefined;
}

async function rotate(): Promise<void> {
  const { size } = await fileInfo(debugToFileName);
  if (size <= MAX_FILE_SIZE) return;
  await moveFile(debugToFileName, `${debugToFileName}.${dayjs().format('YYYYMMDD_HHmmss')}`);
  await writeFile(debugToFileName);
}

export async function writeLogToDebugFile(...parts: readonly unknown[]): Promise<void> {
  const text = parts.map(toText).filter(isValidString).join(' ').replace(TOKENS, '***');
  const line = `${new Date().toISOString()}: ${text}\n`;
  await enqueue(async () => {
    if (!(await fileExists(debugToFileName))) return;
    await appendFile(debugToFileName, line);
    await rotate();
  });
}

function listen(isOn: boolean): void {
  stopListening?.();
  stopListening = isOn
    ? addLogSink((_, parts) => {
        writeLogToDebugFile(...parts);
      })
    : undefined;
}

async function deleteLogs(): Promise<void> {
  const names = await listFiles();
  await Promise.all(names.filter((name) => name.startsWith(debugToFileName)).map(deleteFile));
}

export const isDebugToFileEnabled = async (): Promise<boolean> =>
  (await enqueue(() => fileExists(debugToFileName))) ?? false;

/** Resumes logging if an earlier run left it on. Call once at startup. */
export async function resumeDebugToFile(): Promise<void> {
  listen(await isDebugToFileEnabled());
}

export async function toggleDebugToFile(isOn: boolean): Promise<void> {
  await enqueue(async () => {
    const isEnabled = await fileExists(debugToFileName);
    if (isOn === isEnabled) return;
    logger.log(isOn ? 'Enabling debug to file.' : 'Disabling debug to file.');
    await (isOn ? writeFile(debugToFileName) : deleteLogs());
    listen(isOn);
  });
}

/** Turns logging off and deletes the log and its archives. */
export async function forgetDebugLogs(): Promise<void> {
  listen(false);
  await enqueue(deleteLogs);
}

/** The latest lines, newest first. The whole file may not fit in memory. */
export async function readDebugLines(): Promise<string[]> {
  const text = await enqueue(() => readEndOfFile(debugToFileName, MAX_READ_SIZE));
  if (!text) return [];
  const lines = text.split('\n').slice(0, -1);
  if (text.length >= MAX_READ_SIZE) lines.shift();
  return lines.reverse();
}
