import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { TimeDepositRenewalStrategyType } from '#/core/graphql/schema.generated';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { TimeDepositErrorCodes } from '#/domain/deposits/TimeDepositErrors';
import { UpdateTimeDepositAccountRenewalStrategyV5Document } from './detail.generated';

type Change = { id: string; maturityDate: string | null; newRenewalStrategy: TimeDepositRenewalStrategyType };

const failure = (debugMessage: string) => new AppError(TimeDepositErrorCodes.generic, { debugMessage });

async function send({ id, maturityDate, newRenewalStrategy }: Change) {
  const { data } = await apolloClient.mutate({
    mutation: UpdateTimeDepositAccountRenewalStrategyV5Document,
    variables: {
      input: { accountId: id, renewalStrategy: newRenewalStrategy, reviewedMaturityDate: maturityDate },
    },
  });
  const deposit = data?.updateTimeDepositAccountRenewalStrategyV5;
  if (!deposit) throw failure('Missing data in the useTimeDepositAutoRenew hook');
  if (deposit.renewalStrategy !== newRenewalStrategy) {
    throw failure('Updated renewalStrategy does not match intended renewalStrategy in useTimeDepositAutoRenew hook');
  }
  return deposit;
}

export function useTimeDepositAutoRenew(change: Change) {
  const { submit, isSubmitting } = useSubmitOnce(send);
  return { updateRenewalStrategy: () => submit(change), isLoading: isSubmitting };
}
