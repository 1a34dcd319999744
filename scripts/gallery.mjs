// Shows all widgets in their states beside an app that runs: npm start, then node scripts/gallery.mjs
// The address takes theme=pelmora, dark, locale=de-DE and letters=1.5 for larger letters.
import { createServer } from 'node:http';

const APP = process.env.APP_URL ?? 'http://localhost:8081';
const PORT = 8792;

/** The app's own page and files, with the gallery in the place of the app. */
createServer(async (request, response) => {
  const answer = await fetch(new URL(request.url ?? '/', APP));
  const type = answer.headers.get('content-type') ?? '';
  const body = type.startsWith('text/html')
    ? (await answer.text())
        .replace('/index.ts.bundle', '/src/ui/gallery/index.bundle')
        .replace('lazy=true', 'lazy=false')
    : Buffer.from(await answer.arrayBuffer());
  response.writeHead(answer.status, { 'Content-Type': type }).end(body);
}).listen(PORT, 'localhost', () =>
  console.log(`The gallery: http://localhost:${PORT}/?theme=default&dark#buttons`),
);
