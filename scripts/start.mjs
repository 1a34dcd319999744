/**
 * Starts the demo service and the app: `start.mjs [web|android|ios]`.
 * Needs only Node 20 and npm.
 */
import { installPackages } from './support/install.mjs';
import { isPortTaken } from './support/ports.mjs';
import { run, start } from './support/run.mjs';

const APP_PORT = 8081;
const SERVICE_PORT = 8791;

const PHONES = {
  android: {
    tool: ['adb', ['start-server']],
    need: 'the Android SDK (with "adb" on the path), and an emulator or a phone with USB debugging',
  },
  ios: { tool: ['xcrun', ['simctl', 'help']], need: 'a Mac with Xcode and one of its simulators' },
};

const target = process.argv[2] ?? 'web';
const phone = PHONES[target];
const children = [];
let isStopping = false;

function stop(code) {
  if (isStopping) return;
  isStopping = true;
  for (const child of children) child.kill('SIGTERM');
  process.exitCode = code;
}

function startChild(name, command, args, options) {
  const child = start(command, args, options);
  children.push(child);
  child.on('exit', (code) => {
    if (!isStopping) console.error(`\nThe ${name} exited; shutting down.`);
    stop(code ?? 1);
  });
  return child;
}

async function checkPort(port, user) {
  if (!(await isPortTaken(port))) return;
  console.error(
    `Port ${port}, which the ${user} needs, is already in use.\n` +
      `Stop the program that uses it (see "lsof -i :${port}"), or use other ports: see README.md.`,
  );
  process.exit(1);
}

/** Requests the bundle up front, so that the first page load does not wait for the bundler. */
async function bundlePage(address) {
  for (;;) {
    try {
      const page = await (await fetch(address)).text();
      const [, script] = /<script src="([^"]+)"/.exec(page) ?? [];
      if (script) return (await fetch(new URL(script, address))).ok;
    } catch {
      // Not up yet.
    }
    if (isStopping) return false;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));

// When npm is killed, it ends its shell but does not forward the signal to this process.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(0), 1000).unref();

if (phone && !(await run(...phone.tool)).isDone) {
  console.error(`"npm run ${target}" needs ${phone.need}.`);
  process.exit(1);
}
await installPackages();
await checkPort(SERVICE_PORT, 'demo service');
await checkPort(APP_PORT, 'app');

startChild('demo service', 'node', ['service/main.ts', '--port', `${SERVICE_PORT}`], {
  stdio: ['ignore', 'ignore', 'inherit'],
});

if (phone) {
  // Forwards the phone's port 8791 to the demo service on this machine.
  if (target === 'android')
    await run('adb', ['reverse', `tcp:${SERVICE_PORT}`, `tcp:${SERVICE_PORT}`]);
  startChild('app', 'expo', [`run:${target}`, '--port', `${APP_PORT}`], { stdio: 'inherit' });
} else {
  console.log('Bundling the app, which takes a minute or two the first time.');
  // By default, the bundler also serves the code and its settings to the whole network.
  const app = startChild('app', 'expo', ['start', '--localhost', '--port', `${APP_PORT}`], {
    env: {
      // Otherwise Metro bundles each screen on its first visit, behind the loading screen.
      EXPO_NO_METRO_LAZY: '1',
      ...(process.stdout.hasColors?.() && { FORCE_COLOR: '1' }),
    },
    // With a terminal of its own, Expo would print a QR code and keyboard commands that do not work.
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  app.stdout.pipe(process.stdout);
  app.stderr.pipe(process.stderr);
  const address = `http://localhost:${APP_PORT}`;
  const isBundled = await bundlePage(address);
  if (!isStopping) {
    console.log(`
  ${isBundled ? 'The app runs at' : 'Bundling failed, see above. After fixing it, open'}  ${address}

  account   demo
  user      anna
  password  demo

  README.md lists more accounts. Ctrl-C stops the app and its demo service.
`);
  }
}
