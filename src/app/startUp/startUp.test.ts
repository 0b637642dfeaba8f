import { waitFor } from '@testing-library/react-native';
import { AuthenticatorName, getAuthenticatorIdByName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import { loginWithPasscode } from '#/auth/login/loginCustomer';
import { initApolloGraphqlService } from '#/auth/session/initApolloGraphqlService';
import { checkMaintenanceAppVersions } from '#/core/appVersion/checkMaintenanceAppVersions';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { KorvelEventEmitter } from '#/platform/sharedLibrary/KorvelEventEmitter';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';
import { createFastStore } from '#/platform/storage/fastStore';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { secureStore } from '#/platform/storage/secureStore';
import { comeToFront, goToBackground } from '#testing/appState';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { withLocalBank } from '#testing/localBank';
import { CAST, CAST_PASSCODE } from '../../../bank/customer/cast.ts';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { initializeAuth } from './initializeAuth';
import { backToActiveState, continueToApp } from './resume';
import { launch, startUp } from './startUp';

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);

/** Starts the app anew on the same phone. */
async function start() {
  const store = createTestStore();
  initApolloGraphqlService(store);
  await store.dispatch(startUp());
  return store;
}

beforeEach(async () => {
  await practice().reset();
  await bindAs(bank, 'ada');
});
afterEach(() => jest.restoreAllMocks());

test('a bound phone starts at the login, in its language, with the next session count', async () => {
  await setItem(AsyncStorageKeys.USER_LOCALE, 'zh-Hant');
  await setItem(AsyncStorageKeys.WEB_SESSION_COUNT, 41);
  const mirroring = jest.spyOn(KorvelSharedLibrary, 'enableScreenMirroringDetection');

  const store = await start();

  expect(store.getState()).toMatchObject({
    app: { isAppInitialized: true, currentSwitchRoute: 'LoginStack', locale: 'zh-Hant' },
    auth: { customerId: CAST.ada.id, webSessionCount: 42 },
  });
  await waitFor(() => expect(store.getState().app.ipAddress).not.toBe('0.0.0.0'));
  expect(store.getState().app.isMoengageInitialized).toBe(true);
  expect(mirroring).toHaveBeenCalledWith(true);
});

function readOnlyCustomerId() {
  const read = keyValueStore.get;
  jest
    .spyOn(keyValueStore, 'get')
    .mockImplementation(async (key) => (key === 'CUSTOMER_ID' ? read(key) : Promise.reject(new Error('Unreadable'))));
}

test.each([
  ['is full', () => jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('The disk is full'))],
  ['can read no more than who its customer is', readOnlyCustomerId],
  [
    'gets no answer from its keychain once',
    () => jest.spyOn(secureStore, 'set').mockReturnValueOnce(new Promise(() => {})),
  ],
])('a phone that %s starts too, and logs in', async (_, fail) => {
  fail();
  const store = await start();
  await store.dispatch(loginWithPasscode(CAST_PASSCODE));
  expect(store.getState().app).toMatchObject({ initialisationFailReason: null, currentSwitchRoute: 'LoggedInStack' });
});

test.each([
  ['storage', keyValueStore],
  ['keychain', secureStore],
])('a %s that answers once that it has nothing costs nobody their binding', async (_, storage) => {
  const { get } = storage;
  const asked = new Set<string>();
  jest.spyOn(storage, 'get').mockImplementation(async (key) => {
    if (asked.has(key)) return get(key);
    asked.add(key);
    return null;
  });
  await createTestStore().dispatch(initializeAuth());
  jest.restoreAllMocks();
  expect((await start()).getState().app.currentSwitchRoute).toBe('LoginStack');
});

test('an app that iOS starts while the phone is locked waits, and keeps the binding', async () => {
  const locked = new Error('User interaction is not allowed.');
  const storage = [
    jest.spyOn(secureStore, 'get').mockResolvedValue(null),
    jest.spyOn(secureStore, 'set').mockRejectedValue(locked),
    jest.spyOn(keyValueStore, 'get').mockRejectedValue(locked),
  ];
  await goToBackground();
  const store = createTestStore();
  const launched = launch(store);
  await new Promise((resolve) => setTimeout(resolve, 500));

  for (const refusal of storage) refusal.mockRestore();
  await comeToFront();
  await launched;
  expect(store.getState().app).toMatchObject({ initialisationFailReason: null, currentSwitchRoute: 'LoginStack' });
});

test('a phone that has lost its passcode authenticator forgets the customer', async () => {
  await DaonService.deregisterAuthenticator(getAuthenticatorIdByName(AuthenticatorName.PASSCODE_SRP) ?? '');

  expect((await start()).getState()).toMatchObject({
    app: { currentSwitchRoute: 'Welcome', initialisationFailReason: null },
    auth: { customerId: null, webSessionCount: null },
  });
  expect(await getItem(AsyncStorageKeys.CUSTOMER_ID)).toBeNull();
});

test('an SDK that does not start costs nobody their binding', async () => {
  DaonService.isInitialized = false;
  jest.spyOn(RNDaon, 'init').mockResolvedValueOnce(false);

  const store = await start();
  expect(store.getState().app).toMatchObject({ initialisationFailReason: 'GENERIC', isAppInitialized: false });

  await store.dispatch(startUp());
  expect(store.getState().app).toMatchObject({ initialisationFailReason: null, currentSwitchRoute: 'LoginStack' });
});

test('a failed start is still to be repeated when the bank tells of maintenance after it', async () => {
  await practice().setRelease({ showMaintenanceScreen: true });
  await practice().addFault({ kind: 'slow', operation: 'GetMaintenanceAndAppVersions', ms: 500 });
  DaonService.isInitialized = false;
  jest.spyOn(RNDaon, 'init').mockResolvedValueOnce(false);

  const store = await start();
  expect(store.getState().app).toMatchObject({ initialisationFailReason: 'GENERIC', lastAccessCheckTime: null });
  await waitFor(() => expect(store.getState().app.lastAccessCheckTime).not.toBeNull());
  expect(store.getState().app.initialisationFailReason).toBe('GENERIC');

  await store.dispatch(startUp());
  expect(store.getState().app).toMatchObject({ initialisationFailReason: 'MAINTENANCE', isAppInitialized: true });
});

test.each([
  ['drop', 'CONNECTION_ERROR'],
  ['nonsense', 'GENERIC'],
  ['empty', 'GENERIC'],
] as const)(
  'an access check that meets "%s" is no permission, and fails as %s',
  async (kind, initialisationFailReason) => {
    await practice().addFault({ kind, operation: 'GetMaintenanceAndAppVersions' });
    expect((await start()).getState().app).toMatchObject({ initialisationFailReason, lastAccessCheckTime: null });
  },
);

test('flags and strings that fail hold nobody up, and the strings of the last run serve', async () => {
  await start();
  for (const operation of ['GetGlobalFeatureFlags', 'GetAppStrings'])
    await practice().addFault({ kind: 'drop', operation });

  const { app } = (await start()).getState();

  expect(app).toMatchObject({ isAppInitialized: true, initialisationFailReason: null, globalFeatureFlags: null });
  expect(app.appStrings['common.appscan.excludedPackages']).toBeDefined();
});

test('maintenance holds until a return to the app finds it over', async () => {
  await practice().setRelease({ showMaintenanceScreen: true });
  const store = await start();
  await store.dispatch(backToActiveState());
  expect(store.getState().app.initialisationFailReason).toBe('MAINTENANCE');

  await practice().setRelease({ showMaintenanceScreen: false });
  await store.dispatch(backToActiveState());
  expect(store.getState().app).toMatchObject({ initialisationFailReason: null, currentSwitchRoute: 'LoginStack' });
});

test('an update is asked for until a return to the app finds that the bank no longer does', async () => {
  await practice().setRelease({ minimumVersion: '99.0.0' });
  const store = await start();
  await store.dispatch(backToActiveState());
  expect(store.getState().app.isAppIncompatible).toBe(true);

  await practice().setRelease({ minimumVersion: '1.0.0' });
  await store.dispatch(backToActiveState());
  expect(store.getState().app).toMatchObject({ isAppIncompatible: false, currentSwitchRoute: 'LoginStack' });
});

test('maintenance that the customer may pass does not come back at the next check', async () => {
  await practice().setRelease({ showMaintenanceScreen: true, canContinueToApp: true });
  const store = await start();
  expect(store.getState().app.initialisationFailReason).toBe('MAINTENANCE');

  store.dispatch(continueToApp());
  await store.dispatch(checkMaintenanceAppVersions());
  expect(store.getState().app.initialisationFailReason).toBeNull();
});

test('a recorded screen is covered and starts no biometric login, until the recording ends', async () => {
  const listen = jest.spyOn(KorvelEventEmitter, 'addListener');
  const store = await start();
  await waitFor(() => expect(listen).toHaveBeenCalled());
  const report = listen.mock.calls[0]?.[1];

  report?.({ showModal: true });
  expect(store.getState()).toMatchObject({ app: { showScreenProtector: true }, auth: { automaticBioLogin: false } });
  report?.({});
  expect(store.getState()).toMatchObject({ app: { showScreenProtector: false }, auth: { automaticBioLogin: true } });
});

test('capture is blocked before the flags are known, and again at each return', async () => {
  await practice().addFault({ kind: 'slow', operation: 'GetGlobalFeatureFlags', ms: 2500 });
  const block = jest.spyOn(KorvelSharedLibrary, 'enableScreenMirroringDetection');

  const store = await start();
  expect(block.mock.calls).toEqual([[true]]);
  await store.dispatch(backToActiveState());
  expect(block.mock.calls).toEqual([[true], [true]]);
});

test('a login waits for the phone’s address', async () => {
  await practice().addFault({ kind: 'slow', operation: 'DeviceIpAddress', ms: 1500 });
  const login = jest.spyOn(IAMService, 'onLogin');

  await (await start()).dispatch(loginWithPasscode(CAST_PASSCODE));

  expect(login.mock.calls[0]?.[4].ipAddress).toMatch(/127\.0\.0\.1|::1/);
});

test('a login waits for the scan, and does not reach the bank when that finds something', async () => {
  const found = [{ appName: 'Torch', packageName: 'example.torch' }];
  jest
    .spyOn(KorvelSharedLibrary, 'getMaliciousApps')
    .mockReturnValue(new Promise((resolve) => setTimeout(resolve, 1500, found)));
  const login = jest.spyOn(IAMService, 'onLogin');

  await expect((await start()).dispatch(loginWithPasscode(CAST_PASSCODE))).rejects.toMatchObject({
    errorCode: FrontendErrorCodes.GqlOperationCanceled,
  });
  expect(login).not.toHaveBeenCalled();
});

test('the scan knows which apps the bank has called harmless since the last start', async () => {
  const outdated = [{ identifier: 'common.appscan.excludedPackages', enUs: 'example.old', zhHant: '' }];
  createFastStore('content').set('entries', JSON.stringify(outdated));
  const scan = jest.spyOn(KorvelSharedLibrary, 'getMaliciousApps');

  await start();

  await waitFor(() => expect(scan).toHaveBeenCalled());
  expect(scan.mock.calls).toEqual([[expect.stringContaining('com.example.screenreader'), false]]);
});

test('a scan that fails lets nobody in, and each login runs it again', async () => {
  const scan = jest.spyOn(KorvelSharedLibrary, 'getMaliciousApps').mockRejectedValue(new Error('No scan'));
  const login = jest.spyOn(IAMService, 'onLogin');
  const store = await start();

  await expect(store.dispatch(loginWithPasscode(CAST_PASSCODE))).rejects.toThrow('No scan');
  expect(login).not.toHaveBeenCalled();

  scan.mockResolvedValue([]);
  await store.dispatch(loginWithPasscode(CAST_PASSCODE));
  expect(login).toHaveBeenCalledTimes(1);
});
