/**
 * Starts the demo service and the app: `start.mjs [web|android|ios]`.
 * Runs on a machine that has nothing but Node 20 and npm.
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

function startPart(name, command, args, options) {
  const child = start(command, args, options);
  children.push(child);
  child.on('exit', (code) => {
    if (!isStopping) console.error(`\nThe ${name} has ended, so everything stops.`);
    stop(code ?? 1);
  });
  return child;
}

async function checkPort(port, user) {
  if (!(await isPortTaken(port))) return;
  console.error(
    `Port ${port}, which the ${user} needs, is taken by another program.\n` +
      `Stop that program ("lsof -i :${port}" tells which it is) and start again.`,
  );
  process.exit(1);
}

/** Opens the page as a browser would, so that the first visitor does not wait for the bundler. */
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

// npm that is ended from outside ends its shell, but tells nobody below it.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(0), 1000).unref();

if (phone && !(await run(...phone.tool)).isDone) {
  console.error(`"npm run ${target}" needs ${phone.need}.`);
  process.exit(1);
}
await checkPort(SERVICE_PORT, 'demo service');
await checkPort(APP_PORT, 'app');
await installPackages();

startPart('demo service', 'node', ['service/main.ts', '--port', `${SERVICE_PORT}`], {
  stdio: ['ignore', 'ignore', 'inherit'],
});

if (phone) {
  // To a phone on a cable, its own port 8791 becomes this machine's.
  if (target === 'android')
    await run('adb', ['reverse', `tcp:${SERVICE_PORT}`, `tcp:${SERVICE_PORT}`]);
  startPart('app', 'expo', [`run:${target}`, '--port', `${APP_PORT}`], { stdio: 'inherit' });
} else {
  console.log('Bundling the app ...');
  startPart('app', 'expo', ['start', '--port', `${APP_PORT}`], {
    // Otherwise Metro bundles each screen on its first visit, behind the loading screen.
    env: { EXPO_NO_METRO_LAZY: '1' },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  const address = `http://localhost:${APP_PORT}`;
  const isBundled = await bundlePage(address);
  if (!isStopping) {
    console.log(`
  ${isBundled ? 'The app runs at' : 'The code has the error above. When it is mended, open'}  ${address}

  account   demo
  user      anna
  password  demo

  README.md tells of other accounts. Ctrl-C stops the app and its demo service.
`);
  }
}
