/*
 * Finds a Chromium or Chrome on this machine and gives its path together with the arguments to
 * start it. The CHROMIUM variable goes first, then the folders of PATH, then a few fixed places.
 * If all of them fail, an installation through apt-get is tried once and the search is repeated.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

// The headless shell comes first: it needs a fraction of the whole browser's time and memory.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const PLACES = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const CHROMIUM_ARGUMENTS = [
  '--disable-gpu',
  '--disable-quic',
  '--disable-background-networking',
  '--disable-component-update',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
];

function findChromium(): string | undefined {
  const named = process.env.CHROMIUM;
  // A wrong path stops the run instead of quietly falling back to another browser.
  if (named && !existsSync(named)) throw new Error(`CHROMIUM names ${named}, but there is no such file.`);
  const folders = (process.env.PATH ?? '').split(delimiter);
  // The name outranks the folder: a headless shell in the last folder of PATH is chosen over a
  // full browser in the first.
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return named || [...onPath, ...PLACES].find((path) => existsSync(path));
}

function installFromDebian() {
  if (!existsSync('/usr/bin/apt-get')) return;
  console.log("Installing Chromium from Debian's packages.");
  // With -n sudo fails at once where it would ask for a password, which could not be typed because
  // the input is ignored.
  const asRoot = process.getuid?.() === 0 ? '' : 'sudo -n ';
  const install = (browser: string) => `${asRoot}apt-get install -y -qq ${browser} fonts-noto-cjk`;
  const command = `${asRoot}apt-get update -qq && (${install('chromium-headless-shell')} || ${install('chromium')})`;
  // The result is not looked at here; ensureChromium searches again and throws if there is still
  // nothing.
  spawnSync(command, { shell: true, stdio: ['ignore', 'ignore', 'inherit'] });
}

/** The path of a Chromium, which is installed first where there is none and that is possible. */
function ensureChromium(): string {
  if (!findChromium()) installFromDebian();
  const path = findChromium();
  if (!path) throw new Error('The journeys need Chromium or Chrome. Install one, or set CHROMIUM to its path.');
  return path;
}

export const launchOptions = () => ({ executablePath: ensureChromium(), args: CHROMIUM_ARGUMENTS });
