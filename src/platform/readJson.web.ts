const RECORD_BOUNDARY = '},{';
/** In bytes. A fast connection delivers megabytes at once, and small strings decode faster. */
const SLICE_SIZE = 32_768;
/** In milliseconds. */
const MAX_BUSY_TIME = 8;

function parseRecords(text: string): unknown[] | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Decodes the body in small slices, and lets the browser handle input and paint in between. */
async function readText(
  { body }: Response,
  onText: (text: string) => void,
  onWait?: () => void,
): Promise<void> {
  const reader = body?.getReader();
  const readChunk = () => {
    onWait?.();
    return reader?.read();
  };
  const decoder = new TextDecoder();
  let pausedAt = performance.now();
  for (let chunk = await readChunk(); chunk?.value; chunk = await readChunk()) {
    for (let start = 0; start < chunk.value.length; start += SLICE_SIZE) {
      onText(decoder.decode(chunk.value.subarray(start, start + SLICE_SIZE), { stream: true }));
      if (performance.now() - pausedAt < MAX_BUSY_TIME) continue;
      // Not a timer, which takes a second in a background tab.
      await globalThis.scheduler?.yield?.();
      pausedAt = performance.now();
    }
  }
  onText(decoder.decode());
}

/**
 * Parses the records of a list while it downloads, so that a large one is ready soon after its last
 * byte and never blocks the page for long. Calls `onWait` before it waits for each chunk.
 */
export async function readJson(response: Response, onWait?: () => void): Promise<unknown> {
  const batches: unknown[][] = [];
  let text = '';
  let retryLength = 0;
  const addText = (slice: string) => {
    text += slice;
    if (text.length < retryLength) return;
    const end = text.startsWith('[') ? text.lastIndexOf(RECORD_BOUNDARY) : -1;
    // A boundary inside a string or a nested list leaves that unclosed, so it cannot parse.
    const records = end > 0 && parseRecords(`${text.slice(0, end)}}]`);
    // Backs off, or one huge record would be parsed again for every slice.
    retryLength = records ? 0 : text.length * 2;
    if (!records) return;
    batches.push(records);
    text = `[{${text.slice(end + RECORD_BOUNDARY.length)}`;
  };
  await readText(response, addText, onWait);
  const rest = text ? JSON.parse(text) : undefined;
  return batches.length > 0 ? [...batches, rest].flat() : rest;
}
