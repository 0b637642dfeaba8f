import '#/domain/orders/texts';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { CreditAccountLimitIncreaseRequestInput } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import {
  AnswerPortfolioReviewDocument,
  ApplyForLimitIncreaseDocument,
  CreditAccountLimitIncreaseRequestDocument,
} from '#/domain/credit/limit.generated';

const CREDIT_LIMIT = 'creditLimit';

async function submitNewCreditLimit(input: CreditAccountLimitIncreaseRequestInput) {
  const { data } = await apolloClient.mutate({
    mutation: CreditAccountLimitIncreaseRequestDocument,
    variables: { input },
    context: { requestId: input.requestId },
  });
  return data?.creditAccountLimitIncreaseRequest?.accountId;
}

/** Done once the bank has the request. The limit follows a moment later. */
export const changeCreditLimit: Submission<{ accountId: string; creditLimit: number }, true> = {
  name: 'CreditAccountLimitIncreaseRequest',
  title: 'order.creditLimit',
  tellsApart: { accountId: true, creditLimit: true },
  changes: () => CREDIT_LIMIT,
  send: async (order, requestId) => ((await submitNewCreditLimit({ ...order, requestId })) ? done(true) : undefined),
};

export const applyForLimitIncrease: Submission<{ hasAllowedCreditCheck: boolean }, true> = {
  name: 'ApplyForLimitIncrease',
  title: 'order.creditLimit',
  tellsApart: { hasAllowedCreditCheck: true },
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ApplyForLimitIncreaseDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return data?.applyForLimitIncrease ? done(true) : undefined;
  },
  refresh: () => invalidateCacheAndRefetchQueries(['limitIncreaseApplications']),
};

/** Without a limit, the offer is declined. */
export const answerPortfolioReview: Submission<{ reviewId: string; creditLimit?: number }, true> = {
  name: 'AnswerPortfolioReview',
  title: 'order.creditLimit',
  tellsApart: { reviewId: true, creditLimit: true },
  changes: ({ creditLimit }) => creditLimit && CREDIT_LIMIT,
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: AnswerPortfolioReviewDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return data?.answerPortfolioReview ? done(true) : undefined;
  },
  refresh() {
    invalidateCacheAndRefetchQueries(['eligiblePortfolioReviews']);
    return refetchActivitiesAndBalances();
  },
};
