import { ReadableStream } from 'node:stream/web';
import { readJson } from './readJson.web';

function readInChunks(text: string, size: number) {
  const bytes = Buffer.from(text);
  const chunks = Array.from({ length: Math.ceil(bytes.length / size) }, (_, index) =>
    bytes.subarray(index * size, (index + 1) * size),
  );
  return readJson({ body: ReadableStream.from(chunks) } as Response);
}

const CHUNK_SIZES = [1, 7, 20, 1000];

test.each([
  ['multi-byte characters', [{ name: 'Kühler' }, { name: '🚚' }, { name: 'ß' }]],
  ['a boundary in a string', [{ a: '},{' }, { a: '"}],[{"' }, { a: '\\"},{"a":"' }]],
  ['nested lists', [{ a: [{ b: 1 }, { b: 2 }] }, { a: [] }, [{ c: 1 }, { c: 2 }], null]],
  ['a record', { list: [{ a: 1 }, { a: 2 }] }],
])('parses %s wherever the chunks end', async (_, value) => {
  for (const size of CHUNK_SIZES) {
    expect(await readInChunks(JSON.stringify(value), size)).toEqual(value);
  }
});

test('parses a list that arrives in one large chunk', async () => {
  const list = Array.from({ length: 5000 }, (_, id) => ({ id, name: 'Kühler 🚚' }));
  expect(await readInChunks(JSON.stringify(list), 1_000_000)).toEqual(list);
});

test('rejects a list that is cut off, rather than returning its first records', async () => {
  for (const size of CHUNK_SIZES) {
    await expect(readInChunks('[{"a":1},{"a":2},{', size)).rejects.toThrow(SyntaxError);
  }
});
