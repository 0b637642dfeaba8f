import { AuthenticatorName, getAuthenticatorIdByName } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { LoginMethod } from '#/auth/identity/constants';
import { OAuthCommon } from '#/auth/identity/OAuthCommon';
import { AppError } from '#/core/errors/AppError';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { timeoutPromise } from './timeoutPromise';

async function singleShot(name: AuthenticatorName, kind: 'SILENT' | 'FIDO') {
  const aaid = getAuthenticatorIdByName(name);
  if (!aaid) throw new AppError(DaonErrorCodes.Generic, { debugMessage: `Cannot found authenticator [${name}]` });
  return OAuthCommon.assertAuthenticatorResult(await RNDaon.singleShotAuthenticate([aaid]), 'Authentication', kind);
}

/** The phone signs without asking anybody. One that does not is given up, so that the customer can try again. */
const PATIENCE = 15_000;

async function giveUp(): Promise<never> {
  await timeoutPromise(PATIENCE);
  throw new AppError(DaonErrorCodes.Generic, { debugMessage: 'The authenticator did not answer' });
}

let lastProof: Promise<unknown> = Promise.resolve();

/** The authenticator serves one journey at a time, and a login that was left may still be in it. */
function provePhone() {
  const proof = lastProof.then(() => Promise.race([singleShot(AuthenticatorName.SILENT, 'SILENT'), giveUp()]));
  lastProof = proof.catch(() => undefined);
  return proof;
}

/** The phone's half of a login. `IAMService.onLogin` carries the results to the identity provider. */
export const Login = {
  /** Proves the phone, without the customer noticing. */
  resolveLocalSilentChallenge: provePhone,

  /** Proves the customer, through the system's biometric prompt. */
  resolveLocalFidoChallenge: (loginMethod: LoginMethod) =>
    singleShot(loginMethod === LoginMethod.FACE ? AuthenticatorName.FACE_ID : AuthenticatorName.TOUCH_ID, 'FIDO'),
};
