import { AuthenticatorName, BiometricType, getAuthenticatorIdByName } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService, daonEventEmitter } from '#/auth/authenticator/DaonService';
import { untilInFront } from '#/core/device/untilInFront';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { Logger } from '#/core/log/Logger';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { assertAuthenticatorResult } from './sdkResults';

/** The server's answer to a registration. */
export type RegistrationResult = {
  readonly fidoRegistrationResponse: string;
  readonly fidoRegistrationResponseCode: string | number;
};

type AdosListener = (adosServerData: string) => unknown;

function requireAuthenticatorId(name: AuthenticatorName): string {
  const aaid = getAuthenticatorIdByName(name);
  if (!aaid) throw new AppError(DaonErrorCodes.Generic, { debugMessage: `Cannot found authenticator [${name}]]` });
  return aaid;
}

/** The SDK's side of a FIDO exchange, for callers that talk to the server themselves. */
export const OAuthCommon = {
  assertAuthenticatorResult,

  async resolveFIDORegistrationChallenge(name: AuthenticatorName, challenge: string): Promise<string> {
    const result = await RNDaon.registerAuthenticator(challenge, requireAuthenticatorId(name), '');
    return assertAuthenticatorResult(result, 'Registration', 'FIDO').response;
  },

  /** Leaves the listener installed: the caller releases it when its whole operation has ended. */
  async resolveADoSRegistrationChallenge(
    name: AuthenticatorName,
    challenge: string,
    listener: AdosListener,
    passcode = '',
  ) {
    const aaid = requireAuthenticatorId(name);
    daonEventEmitter.resetEventListener(listener);
    const result = await RNDaon.registerAuthenticator(challenge, aaid, passcode);
    return assertAuthenticatorResult(result, 'Registration', 'ADoS').response;
  },

  async resolveADoSVerificationChallenge(
    name: AuthenticatorName,
    challenge: string,
    listener: AdosListener,
    passcode = '',
    newPasscode = '',
  ) {
    const aaid = requireAuthenticatorId(name);
    daonEventEmitter.resetEventListener(listener);
    try {
      const result = await RNDaon.authenticate(challenge, aaid, passcode, newPasscode);
      return assertAuthenticatorResult(result, 'Authentication', 'ADoS').response;
    } finally {
      daonEventEmitter.releaseEventListener();
    }
  },

  async notifySDKResult({ fidoRegistrationResponse, fidoRegistrationResponseCode }: RegistrationResult): Promise<void> {
    const compactResponse = JSON.stringify(JSON.parse(fidoRegistrationResponse));
    try {
      await RNDaon.notifySDKResult(compactResponse, Number.parseInt(String(fidoRegistrationResponseCode), 10));
    } catch (failure) {
      throw new AppError(DaonErrorCodes.Generic, {
        debugMessage: 'Registration failure locally on notifying SDK result',
        additionalData: { failure },
      });
    }
  },
};

/** Registers the phone's face or fingerprint authenticator against the challenge. */
export async function resolveFidoDaonChallenge(challenge: string): Promise<string> {
  const biometric = await DaonService.getPrimaryBiometricDevice();
  if (!biometric) {
    throw new AppError(AuthAppErrorCodes.noBiometricAvailable, {
      debugMessage: 'No primary biometric device available.',
    });
  }
  const authenticator = biometric === BiometricType.FaceID ? AuthenticatorName.FACE_ID : AuthenticatorName.TOUCH_ID;
  Logger.addBreadcrumb({
    category: 'FIDO_ENROLLMENT',
    message: 'Resolve local FIDO registration challenge',
    data: { authenticator },
  });
  await untilInFront();
  return OAuthCommon.resolveFIDORegistrationChallenge(authenticator, challenge);
}
