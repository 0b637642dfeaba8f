import { answered, provePasscode } from '#/auth/passcode/provePasscode';
import { apolloClient } from '#/core/graphql/apolloClient';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { CompletePasscodeChangeDocument } from './passcodeChange.generated';

type Outcome = { isChanged: true } | { isChanged: false; triesLeft: number };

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
  await repeatIfUnanswered(complete);
  return { isChanged: true };
}
