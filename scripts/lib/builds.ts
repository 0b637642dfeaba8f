/*
 * Exports the app with Expo into one cache folder per named build, and skips the export while a
 * hash of the inputs equals the one stored with the last result. ensureBuild takes that hash
 * first, exports into a draft folder, merges and compresses the scripts if the build is for the
 * web, and then swaps the draft in. The stamp comes last, so a run that breaks off earlier never
 * marks its result as current.
 */
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, globSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { gzip as gzipWithCallback } from 'node:zlib';
import { spawnExpo } from './expo.ts';
import { mergeScripts } from './mergeScripts.ts';
import { CACHE, findFiles, ROOT } from './paths.ts';
import { formerBuild } from './serveApp.ts';

const gzip = promisify<Buffer, Buffer>(gzipWithCallback);

interface Build {
  platforms: string[];
  /** What the build starts in place of the app. */
  entry?: string;
  /**
   * Laid over the environment of the calling process, and part of the fingerprint.
   */
  env?: Record<string, string>;
  hasSourceMaps?: boolean;
}

/** The names that a release takes from outside, made up. */
export const MADE_UP_RELEASE = {
  EXPO_PUBLIC_APP_ENV: 'prod',
  EXPO_PUBLIC_API_URL: 'https://api.kivbank.example',
  EXPO_PUBLIC_IDENTITY_URL: 'https://identity.kivbank.example',
  EXPO_PUBLIC_ADJUST_APP_TOKEN: 'token',
  EXPO_PUBLIC_ADJUST_APP_SECRET: '1,2,3,4,5',
  KIV_VENDOR_MODULES: 'testing/vendorModules.ts',
};

export const BUILDS = {
  web: { platforms: ['web'] },
  iphone: { platforms: ['ios'] },
  release: { platforms: ['android'], env: MADE_UP_RELEASE, hasSourceMaps: true },
  webRelease: { platforms: ['web'], env: MADE_UP_RELEASE },
  gallery: { platforms: ['web'], entry: 'e2e/gallery/main.tsx' },
  emptyPage: { platforms: ['web'], entry: 'e2e/bench/emptyPage.tsx' },
} satisfies Record<string, Build>;

type BuildName = keyof typeof BUILDS;

export const buildFolder = (name: BuildName) => join(CACHE, 'builds', name);

function fingerprint({ entry, env }: Build): string {
  const hash = createHash('sha256');
  // Such variables of the calling process reach the export through spawnExpo, so a change in one
  // must lead to a new build.
  hash.update(JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))));
  hash.update(JSON.stringify(env ?? {}));
  const ownFiles = [
    'scripts/lib/mergeScripts.ts',
    ...(entry ? [`${entry.slice(0, entry.lastIndexOf('/'))}/**`] : []),
    ...(env?.KIV_VENDOR_MODULES ? [env.KIV_VENDOR_MODULES] : []),
  ];
  for (const file of findFiles('src/**', 'public/**', '*.{js,json,ts}', '.env*', ...ownFiles)) {
    const path = join(ROOT, file);
    if (statSync(path).isFile() && !file.includes('.test.')) hash.update(file).update(readFileSync(path));
  }
  return hash.digest('hex');
}

/** Once here, and not at every visit. */
async function compressScripts(folder: string) {
  const scripts = globSync('**/*.js', { cwd: folder }).map((file) => join(folder, file));
  await Promise.all(scripts.map(async (file) => writeFileSync(`${file}.gz`, await gzip(readFileSync(file)))));
}

/** The former build stays beside the new one, for pages that were opened with it. */
export function replaceBuild(folder: string, draft: string) {
  // Only one former build is kept. The one before it must go first, since a folder cannot be
  // renamed onto another that still has files.
  const former = formerBuild(folder);
  rmSync(former, { recursive: true, force: true });
  if (existsSync(folder)) renameSync(folder, former);
  renameSync(draft, folder);
}

/** Builds unless the sources are those of the last build, and returns the folder. */
export async function ensureBuild(name: BuildName, onStart?: () => void): Promise<string> {
  const build: Build = BUILDS[name];
  const folder = buildFolder(name);
  const stamp = join(folder, '.fingerprint');
  const wanted = fingerprint(build);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return folder;

  onStart?.();
  // Built apart and moved into place, so that a run that is serving the last build keeps it until then.
  const draft = `${folder}.${process.pid}`;
  const platforms = build.platforms.flatMap((platform) => ['--platform', platform]);
  const options = [
    ...platforms,
    '--output-dir',
    draft,
    ...(build.hasSourceMaps ? ['--source-maps', '--no-bytecode'] : []),
  ];
  // A build without an entry passes KIV_ENTRY as undefined, which Node leaves out of the child's
  // environment, so a value from the calling shell does not slip in.
  const expo = spawnExpo(['export', ...options], { env: { CI: '1', KIV_ENTRY: build.entry, ...build.env } });
  const stop = () => expo.kill();
  // Should this process exit during the export, Expo is stopped with it. The listener is taken off
  // again below, so that several builds in one run do not pile them up.
  process.once('exit', stop);
  let output = '';
  // Both streams are read as they come, because a full pipe would stall the export. The text is
  // shown only on failure.
  for (const stream of [expo.stdout, expo.stderr]) stream?.on('data', (data) => (output += data));
  // Unlike 'exit', 'close' waits for the streams to end, so the output is complete.
  const [code] = await once(expo, 'close');
  process.off('exit', stop);
  // The code is null when a signal ended Expo, which counts as a failure too. The last build has
  // not been touched at this point.
  if (code !== 0) {
    rmSync(draft, { recursive: true, force: true });
    throw new Error(`The ${name} build failed:\n${output}`);
  }

  if (build.platforms.includes('web')) {
    // Merging replaces scripts and removes some, so compressing has to follow it, or the .gz files
    // would not match.
    mergeScripts(draft);
    await compressScripts(draft);
  }
  replaceBuild(folder, draft);
  writeFileSync(stamp, wanted);
  return folder;
}
