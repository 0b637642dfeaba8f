import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { NotifyInvestmentLoginDocument } from '#/domain/investments/investmentAccount.generated';

/** Tells the investment accounts' system that the customer is there. Nothing depends on it. */
export const notifyIAMSLoginEvent = (): AppThunk<Promise<void>> => async () => {
  await apolloClient
    .mutate({ mutation: NotifyInvestmentLoginDocument, context: { affectsNoQuery: true } })
    .catch(() => undefined);
};
