import '#/domain/orders/texts';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { AccountStatus, GqlErrorCodes } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import {
  CloseCreditAccountDocument,
  CreditAccountStatusDocument,
  CreditClosureCheckDocument,
} from './closure.generated';

export async function checkClosure() {
  const { data } = await apolloClient.query({ query: CreditClosureCheckDocument, fetchPolicy: 'no-cache' });
  if (!data) throw new GQLError(GqlErrorCodes.UnknownError);
  return data.creditClosureCheck;
}

type Closing = { creditAccountId: string; reviewedInterest?: number };

/** Done once the bank has taken the closure on. It takes effect a little later. */
export const closeCreditAccount: Submission<Closing, true> = {
  name: 'CloseCreditAccount',
  title: 'order.closeCredit',
  tellsApart: { creditAccountId: true, reviewedInterest: false },
  isDoneOnce: true,

  async send({ reviewedInterest }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CloseCreditAccountDocument,
      variables: { input: { requestId, reviewedInterest } },
      context: { requestId },
    });
    return data?.closeCreditAccount ? done(true) : undefined;
  },

  async find() {
    const { data } = await apolloClient.query({ query: CreditAccountStatusDocument, fetchPolicy: 'no-cache' });
    return data && data.creditAccount?.status !== AccountStatus.AccountStatusOpen ? done(true) : undefined;
  },

  refresh: refetchActivitiesAndBalances,
};
