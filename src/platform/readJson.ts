/** Parses a response's body; `undefined` if it is empty. Rejects with a `SyntaxError` if it is not JSON. */
export async function readJson(response: Response): Promise<unknown> {
  const text = await response.text();
  return text ? JSON.parse(text) : undefined;
}
