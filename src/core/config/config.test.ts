import { configureVendorModules } from '#/platform/standIns/chooseModule';
import { loadConfig } from './config';

const SETTINGS = {
  EXPO_PUBLIC_API_URL: 'https://api.kivbank.example',
  EXPO_PUBLIC_IDENTITY_URL: 'https://id.kivbank.example',
  EXPO_PUBLIC_ADJUST_APP_TOKEN: 'token',
  EXPO_PUBLIC_ADJUST_APP_SECRET: '1,2,3,4,5',
};

beforeEach(() => Object.assign(process.env, SETTINGS));

test.each(Object.keys(SETTINGS))('a deployed build without %s does not start', (name) => {
  delete process.env[name];
  expect(() => loadConfig('stg')).toThrow(name);
});

test('a misspelt environment is not taken for development', () => {
  expect(() => loadConfig('production')).toThrow('"production"');
});

test('a release that names no environment does not start', () => {
  const release = jest.replaceProperty<{ __DEV__?: boolean; process: unknown }, '__DEV__'>(
    globalThis,
    '__DEV__',
    false,
  );
  expect(() => loadConfig()).toThrow('EXPO_PUBLIC_APP_ENV');
  release.restore();
});

test('a link into one environment’s app leads into no other', () => {
  const linksOf = ({ appScheme, universalLinkHost, adjust }: ReturnType<typeof loadConfig>) => [
    appScheme,
    universalLinkHost,
    adjust.universalLinkScheme,
    adjust.brandedDomainScheme,
  ];
  const staging = linksOf(loadConfig('stg'));
  expect(linksOf(loadConfig('prod')).filter((link) => staging.includes(link))).toEqual([]);
});

test('production ignores test overrides and does not start on stand-ins', () => {
  globalThis.kivConfigOverrides = { allowStandIns: true };
  const { allowStandIns, gqlUrls } = loadConfig('prod');
  expect(gqlUrls.apiHostWs).toBe('wss://api.kivbank.example/graphql');
  expect(() => configureVendorModules({ modules: {}, allowStandIns })).toThrow(
    /authenticator, .*chat, .*HkIclAppToApp, .*phoneWallet, pushMessaging, .*videoCalls/,
  );
});
