/*
 * Sends a credit application to the server and names the cached queries that it makes out of date.
 * The submission machinery calls send with the order and a request id.
 */
import '#/domain/orders/texts';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { ApplyForCreditInput } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { ApplyForCreditDocument } from './apply.generated';

/**
 * The request id is left out because the submission supplies it, not the form.
 */
export type CreditOrder = Omit<ApplyForCreditInput, 'requestId'>;

export const refreshCreditApplications = () =>
  invalidateCacheAndRefetchQueries(['creditAccountMetadata', 'creditAccount', 'creditAccountApplications']);

/** Done once the bank has the application. The decision follows. */
export const applyForCredit: Submission<CreditOrder, { id: string }> = {
  name: 'ApplyForCredit',
  title: 'order.credit',
  tellsApart: { monthlyIncome: true, hasAcceptedTerms: false, hasAllowedCreditCheck: true },
  async send(order, requestId) {
    // The same id goes into the input and the request context, so the two can't differ.
    const { data } = await apolloClient.mutate({
      mutation: ApplyForCreditDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    // An answer without an application gives an empty value instead of a done result, so onDone
    // isn't handed a missing id.
    return data?.applyForCredit && done(data.applyForCredit);
  },
  refresh: refreshCreditApplications,
};
