import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import sharp from 'sharp';
import { spawnExpo } from './lib/expo.ts';
import { describeLinkFiles } from './lib/linkFiles.ts';
import { findFiles, ROOT } from './lib/paths.ts';

// A library asks for permissions by being installed. One that is not listed here is blocked in app.config.js.
const ANDROID_PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'BLUETOOTH_CONNECT',
  'CAMERA',
  'DETECT_SCREEN_CAPTURE',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'RECEIVE_BOOT_COMPLETED',
  'RECORD_AUDIO',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
];

const ANDROID_MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const IOS_PROPERTIES = 'ios/Kiv/Info.plist';

const project = mkdtempSync(join(tmpdir(), 'kiv-native-'));
const read = (file: string, folder = project) => readFileSync(join(folder, file), 'utf8');

// In a copy, since a prebuild writes into the project.
before(async () => {
  for (const file of ['package.json', 'app.json', 'app.config.js']) cpSync(join(ROOT, file), join(project, file));
  for (const folder of ['node_modules', 'native', 'src'])
    symlinkSync(join(ROOT, folder), join(project, folder), 'junction');
  const expo = spawnExpo(['prebuild', project, '--no-install'], {
    env: { CI: '1', BUILD_NUMBER: '42' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  assert.deepEqual(await once(expo, 'close'), [0, null]);
});
after(() => rmSync(project, { recursive: true, force: true }));

test('Android keeps the app out of backups, and a release speaks no plain HTTP', () => {
  assert.match(read(ANDROID_MANIFEST), /android:allowBackup="false"/);
  assert.doesNotMatch(read(ANDROID_MANIFEST), /usesCleartextTraffic="true"|networkSecurityConfig/);
});

test('on Android, links of the bank’s site open the app only where it has a page for them, and links and pushes once', () => {
  const data = [...read(ANDROID_MANIFEST).matchAll(/<data [^>]*android:host="www\.[^>]*>/g)].join('\n');
  const prefixes = [...data.matchAll(/android:pathPrefix="([^"]+)"/g)].map(([, prefix]) => prefix ?? '');
  assert.equal(prefixes.length, data.split('\n').length);
  const opensApp = (path: string) => prefixes.some((prefix) => path.startsWith(prefix));
  const activity = read('android/app/src/main/java/hk/kivbank/app/MainActivity.kt');
  assert.match(
    activity,
    /savedInstanceState != null .*LAUNCHED_FROM_HISTORY.*\{\s*intent\.data = null\s*intent\.replaceExtras[^}]*\}[^}]*super\.onCreate/,
  );
  assert.match(activity, /override fun onNewIntent\(intent: android\.content\.Intent\) \{\s*setIntent\(intent\)/);
  assert.deepEqual(['/promotions/tea', '/iads-stg', '/download', '/zh/credit/fees', '/'].map(opensApp), [
    true,
    true,
    false,
    false,
    false,
  ]);
});

test('the hosts’ files name the same paths as the native projects', () => {
  const { 'www.kivbank.example': site } = describeLinkFiles('prod', 'AB:CD', 'TEAM');
  const [details] = site?.['apple-app-site-association'].applinks.details ?? [];
  const prefixes = [...read(ANDROID_MANIFEST).matchAll(/android:pathPrefix="([^"]+)"/g)].map(
    ([, prefix]) => `${prefix}*`,
  );
  assert.deepEqual(new Set(details?.components.map((component) => component['/'])), new Set(prefixes));
  assert.match(read('ios/Kiv/Kiv.entitlements'), /applinks:www\.kivbank\.example/);
});

test('an Android release carries its number, and the bank’s own key or none', () => {
  const gradle = read('android/app/build.gradle');
  assert.match(gradle, /versionCode 42\n/);
  assert.match(gradle, /release \{(\s*\/\/[^\n]*)*\s*signingConfig signingConfigs\.release\n/);
  assert.match(gradle, /storeFile System\.getenv\('ANDROID_KEYSTORE'\)/);
  assert.match(gradle, /throw new GradleException/);
});

test('whatever icon was chosen on Android, links open the app', () => {
  const activities = [...read(ANDROID_MANIFEST).matchAll(/<(activity(?:-alias)?) .*?<\/\1>/gs)].map(([all]) => all);
  const schemesOf = (activity: string) =>
    [...activity.matchAll(/android:(?:scheme|host)="([^"]+)"/g)].map(([, name]) => name);
  assert.ok(activities.length > 1);
  for (const activity of activities) assert.deepEqual(schemesOf(activity), schemesOf(activities[0] ?? ''));
  assert.ok(schemesOf(activities[0] ?? '').includes('kivbank'));
});

test('on both systems, staging has an id, a name, an icon and links of its own', () => {
  const traitsOf = (EXPO_PUBLIC_APP_ENV: string): string[][] => {
    const script = `const { name, icon, scheme, ios, android } = require('./app.config.js')({ config: { name: 'Kiv' } });
      JSON.stringify([
        [name], [icon], [scheme], [ios.bundleIdentifier], [android.package], [android.adaptiveIcon.backgroundColor],
        ios.associatedDomains, android.intentFilters.flatMap(({ data }) => data.map(({ host }) => host)),
      ])`;
    const env = { ...process.env, EXPO_PUBLIC_APP_ENV };
    return JSON.parse(execFileSync(process.execPath, ['-p', script], { cwd: ROOT, env, encoding: 'utf8' }));
  };
  const production = traitsOf('prod').flat();
  for (const trait of traitsOf('stg').flat()) assert.ok(!production.includes(trait), trait);
});

test('no icon for iOS can be transparent', async () => {
  const icons = globSync('ios/Kiv/Images.xcassets/*.appiconset/*.png', { cwd: project });
  assert.ok(icons.length > 1);
  for (const icon of icons) assert.equal((await sharp(join(project, icon)).metadata()).hasAlpha, false, icon);
});

test('an iOS release is numbered, declares its encryption and data, and leaves nothing in a cloud backup', () => {
  assert.match(read(IOS_PROPERTIES), /CFBundleVersion<\/key>\s*<string>42</);
  assert.match(read(IOS_PROPERTIES), /ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/);
  assert.doesNotMatch(read(IOS_PROPERTIES), /App-Prefs/);
  assert.match(read('ios/Kiv/PrivacyInfo.xcprivacy'), /NSPrivacyTracking<\/key>\s*<true\/>/);
  assert.match(read('ios/Kiv/AppDelegate.swift'), /isExcludedFromBackup = true/);
});

test('a phone in Arabic, Urdu or Hebrew mirrors neither sliders nor pages, whose texts run from left to right', () => {
  assert.match(read(ANDROID_MANIFEST), /android:supportsRtl="false"/);
  assert.match(read(IOS_PROPERTIES), /ExpoLocalization_supportsRTL<\/key>\s*<false\/>/);
});

test('an iOS release speaks no plain HTTP, and shares no files', () => {
  assert.match(read(IOS_PROPERTIES), /NSAllowsArbitraryLoads<\/key>\s*<false\/>/);
  assert.doesNotMatch(read(IOS_PROPERTIES), /(NSAllows\w+|UIFileSharingEnabled)<\/key>\s*<true\/>|NSExceptionDomains/);
});

test('Android asks for the listed permissions and no others', () => {
  const ofLibraries = findFiles('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml');
  const manifests = [read(ANDROID_MANIFEST), ...ofLibraries.map((file) => read(file, ROOT))].join();
  const entries = [...manifests.matchAll(/<uses-permission\s[^>]*?name="(?:android\.permission\.)?([^"]+)"[^>]*>/g)];
  const blocked = entries.filter(([entry]) => entry.includes('tools:node="remove"')).map(([, name]) => name);
  const asked = new Set(entries.map(([, name]) => name).filter((name) => !blocked.includes(name)));
  assert.deepEqual([...asked].sort(), ANDROID_PERMISSIONS);
});

test('iOS asks only for what the app explains in its own words, in both languages', () => {
  const texts: Record<string, object> = JSON.parse(read('native/permissionTexts.json', ROOT));
  const entries = read(IOS_PROPERTIES).matchAll(/<key>(\w+UsageDescription)<\/key>\s*<string>(.*?)</g);
  const asked = Object.fromEntries([...entries].map(([, name, text]) => [name, text]));
  assert.deepEqual(asked, { ...texts.en });
  assert.deepEqual(Object.keys({ ...texts['zh-Hant'] }).sort(), Object.keys(asked).sort());
});
