import { File, FileMode, Paths } from 'expo-file-system';

// Private to the app, and excluded from backups by plugins/withPrivateData.js.
const getFile = (name: string) => new File(Paths.document, name);

export const fileExists = async (name: string): Promise<boolean> => getFile(name).exists;

export const fileInfo = async (name: string): Promise<{ size: number }> => ({
  size: getFile(name).size,
});

export const listFiles = async (): Promise<string[]> =>
  Paths.document.list().map((entry) => entry.name);

export const writeFile = (name: string, text = ''): Promise<void> => getFile(name).write(text);

export const appendFile = (name: string, text: string): Promise<void> =>
  getFile(name).write(text, { append: true });

export async function deleteFile(name: string): Promise<void> {
  const file = getFile(name);
  if (file.exists) file.delete();
}

export const moveFile = (from: string, to: string): Promise<void> =>
  getFile(from).move(getFile(to));

/** The last `maxBytes` of a file as a string; `undefined` if the file does not exist. */
export async function readEndOfFile(name: string, maxBytes: number): Promise<string | undefined> {
  const file = getFile(name);
  if (!file.exists) return undefined;
  const handle = file.open(FileMode.ReadOnly);
  try {
    handle.offset = Math.max(0, file.size - maxBytes);
    return new TextDecoder().decode(await handle.readBytes(maxBytes));
  } finally {
    handle.close();
  }
}
