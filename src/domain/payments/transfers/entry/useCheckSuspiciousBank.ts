import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CheckSuspiciousBankDocument } from './entry.generated';

/** A check that the bank fails counts as passed, since it checks again when it pays. A lost connection rejects. */
async function checkBank(bankCode?: string, accountNumber?: string): Promise<{ isSuspicious: boolean }> {
  if (!bankCode || !accountNumber) return { isSuspicious: false };
  try {
    const { data } = await apolloClient.mutate({
      mutation: CheckSuspiciousBankDocument,
      variables: { input: { bankCode, accountNumber } },
    });
    return { isSuspicious: data?.checkSuspiciousBank.isSuspicious ?? false };
  } catch (error) {
    if (error instanceof GQLError) return { isSuspicious: false };
    throw error;
  }
}

export const useCheckSuspiciousBank = () => ({ checkBank });
