import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { OAuthCommon } from '#/auth/identity/OAuthCommon';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import {
  CompletePasscodeChangeDocument,
  CreatePasscodeChangeDocument,
  VerifyPasscodeChangeDocument,
} from './passcodeChange.generated';

type Outcome = { isChanged: true } | { isChanged: false; triesLeft: number };

function answered<Data>({ data }: { data?: Data | null }): Data {
  if (!data) throw new AppError(OAuthErrorCodes.MissingData, { debugMessage: 'The passcode change got no answer.' });
  return data;
}

/** Neither passcode leaves the phone in the clear: the authenticator seals both for the bank. */
export async function changePasscode(current: string, next: string): Promise<Outcome> {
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
    if (typeof check.triesLeft === 'number') return { isChanged: false, triesLeft: check.triesLeft };
    throw check.failure ?? error;
  }

  const complete = async () =>
    answered(
      await apolloClient.mutate({
        mutation: CompletePasscodeChangeDocument,
        variables: { input: { challengeId, message } },
      }),
    );
  // Only the answer may have been lost, and then the old passcode no longer works.
  await repeatIfUnanswered(complete);
  return { isChanged: true };
}
