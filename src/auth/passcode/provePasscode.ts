import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { OAuthCommon } from '#/auth/identity/OAuthCommon';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CreatePasscodeChangeDocument, VerifyPasscodeChangeDocument } from './passcodeCheck.generated';

/** `message` closes the check, and with it carries out the change to `next`. */
type Proof = { isRight: true; challengeId: string; message: string } | { isRight: false; triesLeft: number };

export function answered<Data>({ data }: { data?: Data | null }): Data {
  if (!data) throw new AppError(OAuthErrorCodes.MissingData, { debugMessage: 'The passcode check got no answer.' });
  return data;
}

/**
 * Has the bank check the logged-in customer's passcode. Neither this one nor the next leaves the phone in the clear: the
 * authenticator seals both for the bank.
 */
export async function provePasscode(current: string, next?: string): Promise<Proof> {
  const { challengeId, request } = answered(
    await apolloClient.mutate({ mutation: CreatePasscodeChangeDocument }),
  ).createPasscodeChange;
  const check: { triesLeft?: number | null; failure?: unknown } = {};

  async function haveCaptureVerified(message: string) {
    try {
      const { response, code, triesLeft } = answered(
        await apolloClient.mutate({
          mutation: VerifyPasscodeChangeDocument,
          variables: { input: { challengeId, message } },
        }),
      ).verifyPasscodeChange;
      check.triesLeft = triesLeft;
      DaonService.verifyAdosData({ challengeResponseData: response, challengeResponseCode: code });
    } catch (error) {
      check.failure = error;
      DaonService.verifyAdosDataFailed();
    }
  }

  let message: string;
  try {
    const { PASSCODE_SRP } = AuthenticatorName;
    message = await OAuthCommon.resolveADoSVerificationChallenge(
      PASSCODE_SRP,
      request,
      haveCaptureVerified,
      current,
      next,
    );
  } catch (error) {
    if (typeof check.triesLeft === 'number') return { isRight: false, triesLeft: check.triesLeft };
    throw check.failure ?? error;
  }
  return { isRight: true, challengeId, message };
}
