// The way in for "npm start" and "npm test". It runs on any Node from 20 on with nothing installed,
// installs what is missing, and hands over to the project's own Node.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const node = join(root, 'node_modules/node/bin', process.platform === 'win32' ? 'node.exe' : 'node');
const stamp = join(root, 'node_modules/.installed');
const lockfile = createHash('sha256')
  .update(readFileSync(join(root, 'package-lock.json')))
  .digest('hex');

function install() {
  console.log('Installing packages. The first time, this takes a minute or two.');
  // "npm ci" would remove the Node that npm has started this script with.
  const command = existsSync(node) ? 'install --no-save' : 'ci';
  const { status } = spawnSync(`npm ${command} --include=dev --loglevel=error`, {
    cwd: root,
    shell: true,
    stdio: 'inherit',
  });
  if (status !== 0 || !existsSync(node)) {
    console.error('The packages could not be installed. Check the connection, and that npm may run install scripts.');
    process.exit(1);
  }
  writeFileSync(stamp, lockfile);
}

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lockfile) install();

const [script, ...args] = process.argv.slice(2);
const child = spawn(node, [join(root, 'scripts', `${script}.ts`), ...args], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, PATH: [dirname(node), process.env.PATH].join(delimiter) },
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
child.on('exit', (code) => process.exit(code ?? 1));
