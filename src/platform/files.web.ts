/** Kept in memory, so files last until the page is reloaded. */
const files = new Map<string, string>();

export const fileExists = async (name: string): Promise<boolean> => files.has(name);

export const fileInfo = async (name: string): Promise<{ size: number }> => ({
  size: files.get(name)?.length ?? 0,
});

export const listFiles = async (): Promise<string[]> => [...files.keys()];

export async function writeFile(name: string, text = ''): Promise<void> {
  files.set(name, text);
}

export async function appendFile(name: string, text: string): Promise<void> {
  files.set(name, (files.get(name) ?? '') + text);
}

export async function deleteFile(name: string): Promise<void> {
  files.delete(name);
}

export async function moveFile(from: string, to: string): Promise<void> {
  files.set(to, files.get(from) ?? '');
  files.delete(from);
}

export const readEndOfFile = async (name: string, maxBytes: number): Promise<string | undefined> =>
  files.get(name)?.slice(-maxBytes);
