import { supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { AuthenticatorName, getAuthenticatorIdByName } from './constants';
import { DaonService, DaonServiceClass } from './DaonService';

const SILENT = getAuthenticatorIdByName(AuthenticatorName.SILENT) ?? '';
const registrationRequest = JSON.stringify([{ header: { op: 'Reg', serverData: 'one' }, challenge: 'nonce' }]);

beforeEach(async () => {
  jest.restoreAllMocks();
  await DaonService.init();
  await DaonService.deregisterAllAuthenticators();
});

it('starts the SDK again only when it has not started, or when forced', async () => {
  const init = jest.spyOn(RNDaon, 'init').mockResolvedValueOnce(false);
  const service = new DaonServiceClass();
  const calls = [];
  for (const force of [false, false, false, true]) {
    await service.init(force);
    calls.push(init.mock.calls.length);
  }
  expect(calls).toEqual([1, 2, 2, 3]);
});

it.each([
  [{ passcode: '2', user: '5' }, 2],
  [{ user: '4' }, 4],
  [{ passcode: 'abc' }, null],
  [{ passcode: '3 left', user: '' }, 3],
])('reads the tries that are left from %j', (counters, expected) => {
  const exts = Object.entries(counters).map(([name, data]) => ({ id: `com.daon.${name}.retriesRemaining`, data }));
  DaonService.verifyAdosData({
    challengeResponseData: JSON.stringify([{ header: { exts } }]),
    challengeResponseCode: 2001,
  });
  expect(DaonService.getPasscodeRetriesRemainingCount()).toBe(expected);
});

it.each([
  [[1, 2], 'FaceID'],
  [[1], 'TouchID'],
  [[], null],
])('picks the primary biometric among the sensors %j', async (sensors, expected) => {
  jest.mocked(supportedAuthenticationTypesAsync).mockResolvedValueOnce(sensors);
  expect(await DaonService.getPrimaryBiometricDevice()).toBe(expected);
});

it.each([
  [1200, true],
  [1498, false],
])('keeps a new key only if the server’s answer %i accepts it', async (code, isKept) => {
  const isRegistered = async () =>
    (await DaonService.getSupportedAuthenticator(AuthenticatorName.SILENT))?.isRegistered;
  const result = await RNDaon.registerAuthenticator(registrationRequest, SILENT, '');
  expect(await isRegistered()).toBe(false);
  await RNDaon.notifySDKResult(result?.response ?? '', code);
  expect(await isRegistered()).toBe(isKept);
});

it('keeps its device id when every authenticator is removed', async () => {
  const before = await DaonService.getDeviceStatus();
  await DaonService.deregisterAllAuthenticators();
  expect(await DaonService.getDeviceStatus()).toEqual(before);
});
