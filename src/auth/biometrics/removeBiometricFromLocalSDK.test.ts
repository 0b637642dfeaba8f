import { AuthenticatorName, BiometricType, getAuthenticatorIdByName } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { secureStore } from '#/platform/storage/secureStore';
import { removeBiometricFromLocalSDK } from './removeBiometricFromLocalSDK';

function phoneWith(primary: BiometricType | null, supported: AuthenticatorName[]) {
  jest.spyOn(DaonService, 'getPrimaryBiometricDevice').mockResolvedValue(primary);
  jest
    .spyOn(DaonService, 'getSupportedAuthenticator')
    .mockImplementation(async (name) => (supported.includes(name) ? { aaid: name, isRegistered: true } : null));
  return jest.spyOn(DaonService, 'deregisterAuthenticator').mockResolvedValue(undefined);
}

afterEach(() => jest.restoreAllMocks());

const { FACE_ID, TOUCH_ID } = AuthenticatorName;

test.each([
  [BiometricType.FaceID, [FACE_ID, TOUCH_ID], FACE_ID],
  [BiometricType.TouchID, [TOUCH_ID], TOUCH_ID],
  [null, [TOUCH_ID], TOUCH_ID],
])('with %s as the primary device of %j, removes only %s', async (primary, supported, removed) => {
  const deregister = phoneWith(primary, supported);
  await removeBiometricFromLocalSDK();
  expect(deregister.mock.calls).toEqual([[removed]]);
});

test('a phone without biometrics is left as it is', async () => {
  const deregister = phoneWith(null, []);
  await expect(removeBiometricFromLocalSDK()).rejects.toMatchObject({
    errorCode: DaonErrorCodes.FidoAuthenticatorKeyNotFound,
  });
  expect(deregister).not.toHaveBeenCalled();
});

test('a full phone, where the fingerprint would be back after a restart, has not removed it', async () => {
  const secretKeys = { [getAuthenticatorIdByName(TOUCH_ID) ?? '']: 'key' };
  await secureStore.set('authenticator.device', JSON.stringify({ deviceId: 'phone', counter: 0, secretKeys }));
  jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('Full.'));
  await expect(removeBiometricFromLocalSDK()).rejects.toThrow('Full.');
});
