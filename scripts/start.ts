import { once } from 'node:events';
import { mkdirSync, watch } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { CAST, CAST_PASSCODE } from '../bank/customer/cast.ts';
import { startBank } from '../bank/server.ts';
import { generate } from './codegen/generate.ts';
import { ensureBuild } from './lib/builds.ts';
import { spawnExpo } from './lib/expo.ts';
import { ROOT } from './lib/paths.ts';
import { type AppServer, serveBuild, serveBundler } from './lib/serveApp.ts';

const { values: options } = parseArgs({ options: { watch: { type: 'boolean' }, gallery: { type: 'boolean' } } });
const port = Number(process.env.PORT || 4000);

function fail(message: string): never {
  console.error(message);
  process.exit(1);
}

/** Listens on the port for a moment and returns it; 0 finds a free one. */
async function claimPort(wanted: number): Promise<number> {
  const probe = createServer().listen(wanted, '127.0.0.1');
  await once(probe, 'listening');
  const { port: claimed } = probe.address() as AddressInfo;
  await once(probe.close(), 'close');
  return claimed;
}

function explainPortError(error: NodeJS.ErrnoException): never {
  const problem = error.code === 'EADDRINUSE' ? 'is already in use' : `cannot be used (${error.message})`;
  fail(`Port ${port} ${problem}. Choose another, as in: PORT=${port === 4100 ? 4200 : 4100} npm start`);
}

async function startBundler(): Promise<AppServer> {
  const bundlerPort = await claimPort(0);
  const url = `http://localhost:${bundlerPort}`;
  const expo = spawnExpo(['start', '--localhost', '--port', String(bundlerPort)], {
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  process.on('exit', () => expo.kill());
  expo.on('exit', () => fail('The bundler has stopped.'));
  while (!(await fetch(`${url}/status`).catch(() => undefined))?.ok) await sleep(200);
  return serveBundler(url);
}

async function generateOperations() {
  const problems = await generate().catch((error: Error) => [error.message]);
  if (problems.length > 0) console.error(problems.join('\n'));
}

async function prepareApp(): Promise<AppServer> {
  await generateOperations();
  if (options.watch) {
    for (const folder of ['src', 'bank']) {
      watch(join(ROOT, folder), { recursive: true }, (_, file) => file?.endsWith('.graphql') && generateOperations());
    }
    return startBundler();
  }
  const announce = () => console.log('Building the app. This happens only when it has changed.');
  return serveBuild(await ensureBuild(options.gallery ? 'gallery' : 'web', announce));
}

if (!Number.isInteger(port) || port < 1 || port > 65_535)
  fail(`PORT is "${process.env.PORT}", which is no port number.`);
await claimPort(port).catch(explainPortError);

let closeBank = async () => {};
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
  process.on(signal, () => closeBank().finally(() => process.exit(0)));

const app = await prepareApp().catch((error: Error) => fail(error.message));
const stateFolder = join(ROOT, '.local-bank');
mkdirSync(stateFolder, { recursive: true });
const { url, close } = await startBank({
  port,
  stateFile: join(stateFolder, `${port}.json`),
  hasMovingRates: true,
  setsAppClock: true,
  ...app,
}).catch(explainPortError);
closeBank = close;

console.log(`\n  ${options.gallery ? "The kit's gallery" : 'Kiv Bank'} is running at ${url}\n`);
if (!options.gallery) {
  console.log(`  To sign in as Ada, say that you are already a customer, then enter
    identity number  ${CAST.ada.idCardNumber}
    passcode         ${CAST_PASSCODE}
  One-time codes arrive here, and in the inbox on the page /practice.
  There, one press makes you any of the customers.
`);
}
console.log('  Ctrl-C stops it.\n');
