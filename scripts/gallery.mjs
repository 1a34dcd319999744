// Serves a gallery of all UI components. Run `npm start` first, then `node scripts/gallery.mjs`.
// Query parameters: theme=pelmora, dark, locale=de-DE, and letters=1.5 for a larger font scale.
import { createServer } from 'node:http';

const APP = process.env.APP_URL ?? 'http://localhost:8081';
const PORT = 8792;

/** Proxies the dev server, replacing the app's bundle with the gallery's. */
createServer(async (request, response) => {
  const upstream = await fetch(new URL(request.url ?? '/', APP));
  const type = upstream.headers.get('content-type') ?? '';
  const body = type.startsWith('text/html')
    ? (await upstream.text())
        .replace('/index.ts.bundle', '/src/ui/gallery/index.bundle')
        .replace('lazy=true', 'lazy=false')
    : Buffer.from(await upstream.arrayBuffer());
  response.writeHead(upstream.status, { 'Content-Type': type }).end(body);
}).listen(PORT, 'localhost', () =>
  console.log(`The gallery: http://localhost:${PORT}/?theme=default&dark#buttons`),
);
