const RECORD_BOUNDARY = '},{';

function parseRecords(text: string): unknown[] | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/**
 * Parses the records of a list while it downloads, so that a large one is ready soon after its last
 * byte and never blocks the page for long.
 */
export async function readJson({ body }: Response): Promise<unknown> {
  const reader = body?.getReader();
  const decoder = new TextDecoder();
  const batches: unknown[][] = [];
  let text = '';
  for (let chunk = await reader?.read(); chunk?.value; chunk = await reader?.read()) {
    text += decoder.decode(chunk.value, { stream: true });
    const end = text.startsWith('[') ? text.lastIndexOf(RECORD_BOUNDARY) : -1;
    // A boundary inside a string or a nested list leaves that unclosed, so it cannot parse.
    const records = end > 0 && parseRecords(`${text.slice(0, end)}}]`);
    if (!records) continue;
    batches.push(records);
    text = `[{${text.slice(end + RECORD_BOUNDARY.length)}`;
  }
  text += decoder.decode();
  const rest = text ? JSON.parse(text) : undefined;
  return batches.length > 0 ? [...batches, rest].flat() : rest;
}
