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

/** The file's existence is the switch: it survives a restart without a setting. */
export const debugToFileName = 'debug.txt';

const LARGEST_FILE = 52_428_800;
const LARGEST_READ = 1_000_000;
const STATE_DUMPS: readonly unknown[] = ['%c prev state', '%c next state'];
/** The logger leaves out secret fields; a token can also stand in the middle of a text. */
const TOKENS = /\beyJ[\w-]+(?:\.[\w-]*)*/g;

let lastTask: Promise<unknown> = Promise.resolve();
let stopListening: (() => void) | undefined;

/** One task at a time, in the order of the calls. The log cannot log its own failures. */
function inTurn<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
  const turn = lastTask.then(task).catch((error) => {
    // biome-ignore lint/suspicious/noConsole: the logger would write to this file again
    console.error('Debug log:', error);
    return undefined;
  });
  lastTask = turn;
  return turn;
}

function toText(part: unknown): string | undefined {
  if (isValidString(part)) return part.includes('font-weight') ? undefined : part;
  if (part instanceof Error) return part.stack ?? String(part);
  return typeof part === 'object' && part !== null ? JSON.stringify(part) : undefined;
}

async function rotate(): Promise<void> {
  const { size } = await fileInfo(debugToFileName);
  if (size <= LARGEST_FILE) return;
  await moveFile(debugToFileName, `${debugToFileName}.${dayjs().format('YYYYMMDD_HHmmss')}`);
  await writeFile(debugToFileName);
}

export async function writeLogToDebugFile(...parts: readonly unknown[]): Promise<void> {
  if (parts.some((part) => STATE_DUMPS.includes(part))) return;
  const text = parts.map(toText).filter(isValidString).join(' ').replace(TOKENS, '***');
  const line = `${new Date().toISOString()}: ${text}\n`;
  await inTurn(async () => {
    if (!(await fileExists(debugToFileName))) return;
    await appendFile(debugToFileName, line);
    await rotate();
  });
}

function listen(wanted: boolean): void {
  stopListening?.();
  stopListening = wanted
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
  (await inTurn(() => fileExists(debugToFileName))) ?? false;

/** Goes on with the log that an earlier run was writing; called once, when the app starts. */
export async function resumeDebugToFile(): Promise<void> {
  listen(await isDebugToFileEnabled());
}

export async function toggleDebugToFile(wanted: boolean): Promise<void> {
  await inTurn(async () => {
    const isEnabled = await fileExists(debugToFileName);
    if (wanted === isEnabled) return;
    logger.log(wanted ? 'Enabling debug to file.' : 'Disabling debug to file.');
    await (wanted ? writeFile(debugToFileName) : deleteLogs());
    listen(wanted);
  });
}

/** Leaves nothing that the next user of the device could read. */
export async function forgetDebugLogs(): Promise<void> {
  listen(false);
  await inTurn(deleteLogs);
}

/** The newest lines, the last one first. The file can be larger than the memory that is left. */
export async function readDebugLines(): Promise<string[]> {
  const text = await inTurn(() => readEndOfFile(debugToFileName, LARGEST_READ));
  if (!text) return [];
  const lines = text.split('\n').slice(0, -1);
  if (text.length >= LARGEST_READ) lines.shift();
  return lines.reverse();
}
