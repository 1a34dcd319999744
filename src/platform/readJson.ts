/**
 * Parses a response's body; `undefined` if it is empty. Rejects with a `SyntaxError` if it is not JSON.
 * Only browsers report the chunks, through `onWait`: here, the native code collects them.
 */
export async function readJson(response: Response, _onWait?: () => void): Promise<unknown> {
  const text = await response.text();
  return text ? JSON.parse(text) : undefined;
}
