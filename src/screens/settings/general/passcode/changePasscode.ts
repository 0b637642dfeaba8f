import { answered, provePasscode } from '#/auth/passcode/provePasscode';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { CompletePasscodeChangeDocument } from './passcodeChange.generated';

/** `unknown`: either of the two passcodes may count now. */
type Outcome = { isChanged: true } | { isChanged: 'unknown' } | { isChanged: false; triesLeft: number };

export async function changePasscode(current: string, next: string): Promise<Outcome> {
  const proof = await provePasscode(current, next);
  if (!proof.isRight) return { isChanged: false, triesLeft: proof.triesLeft };

  const { challengeId, message } = proof;
  const complete = async () =>
    answered(
      await apolloClient.mutate({
        mutation: CompletePasscodeChangeDocument,
        variables: { input: { challengeId, message } },
      }),
    );
  // Only the answer may have been lost, and then the old passcode no longer works.
  try {
    await settleDeed(complete);
    return { isChanged: true };
  } catch (error) {
    if (error instanceof AppError && error.errorCode === FrontendErrorCodes.Unanswered) return { isChanged: 'unknown' };
    throw error;
  }
}
