import { AuthenticatorName, getAuthenticatorIdByName } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { LoginMethod } from '#/auth/identity/constants';
import { OAuthCommon } from '#/auth/identity/OAuthCommon';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { untilInFront } from '#/core/device/untilInFront';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { RNDaon } from '#/platform/authenticator/RNDaon';

async function singleShot(name: AuthenticatorName, kind: 'SILENT' | 'FIDO') {
  const aaid = getAuthenticatorIdByName(name);
  if (!aaid) throw new AppError(DaonErrorCodes.Generic, { debugMessage: `Cannot found authenticator [${name}]` });
  return OAuthCommon.assertAuthenticatorResult(await RNDaon.singleShotAuthenticate([aaid]), 'Authentication', kind);
}

/** A phone without its key is no longer bound, as after the browser's data was cleared under the open page. */
function raiseAsUnbound(error: unknown): never {
  const hasKey = ErrorService.getErrorCode(error) !== DaonErrorCodes.FidoAuthenticatorKeyNotFound;
  throw hasKey ? error : new AppError(OAuthErrorCodes.AuthenticatorBlocked, { debugMessage: 'The key is gone' });
}

/** The phone signs without asking anybody. When it does not, the customer must be able to try again. */
const PATIENCE = 15_000;

async function signSilently() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    const error = new AppError(DaonErrorCodes.Generic, { debugMessage: 'The authenticator did not answer' });
    timer = setTimeout(reject, PATIENCE, error);
  });
  const proof = singleShot(AuthenticatorName.SILENT, 'SILENT').catch(raiseAsUnbound);
  return Promise.race([proof, silence]).finally(() => clearTimeout(timer));
}

let lastProof: Promise<unknown> = Promise.resolve();

/** The authenticator serves one journey at a time, and a login that was left may still be in it. */
function provePhone() {
  const proof = lastProof.then(signSilently);
  lastProof = proof.catch(() => undefined);
  return proof;
}

/** The phone's half of a login. `IAMService.onLogin` carries the results to the identity provider. */
export const Login = {
  /** Proves the phone, without the customer noticing. */
  resolveLocalSilentChallenge: provePhone,

  /** Proves the customer, through the system's biometric prompt. */
  async resolveLocalFidoChallenge(loginMethod: LoginMethod) {
    await untilInFront();
    return singleShot(
      loginMethod === LoginMethod.FACE ? AuthenticatorName.FACE_ID : AuthenticatorName.TOUCH_ID,
      'FIDO',
    );
  },
};
