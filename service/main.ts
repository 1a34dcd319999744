/*
 * Starts the demo service from command-line options, prints its address and accounts, and closes
 * it on an interrupt or termination signal.
 */
import { parseArgs } from 'node:util';
import { accountList } from './accounts.ts';
import { startService } from './server.ts';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8791' },
    fleet: { type: 'string', default: '60' },
    seed: { type: 'string', default: '1' },
    'token-lifetime': { type: 'string', default: '300' },
    still: { type: 'boolean', default: false },
  },
});

/**
 * parseArgs delivers the numeric options as strings, so they are converted here.
 */
const service = await startService({
  port: Number(values.port),
  fleet: Number(values.fleet),
  seed: Number(values.seed),
  tokenLifetime: Number(values['token-lifetime']),
  moving: !values.still,
});

console.log(`Demo service: ${service.url}\n`);
console.log(`  ${'user'.padEnd(24)}${'account'.padEnd(12)}password "demo"\n${accountList()}`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  // The listener is gone after its first signal, so repeating that signal ends the process even
  // while close is pending.
  process.once(signal, () => service.close().then(() => process.exit()));
}
