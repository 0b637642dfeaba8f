/*
 * Sends a customer's acceptance of a loan offer and reads the outcome from the closure reason in
 * the offer's terms. The mutation and the later lookup both pass their terms through verdictOf, so
 * they agree on what counts as accepted.
 */
import '#/domain/orders/texts';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { PersonalLoanOfferClosureReason } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { type OutcomeHandlers, useSubmission } from '#/core/submission/useSubmission';
import { invalidateCacheForPersonalLoanQueriesHandler } from '#/domain/loans/cacheInvalidation';
import type { PersonalLoanOfferTermsFragment as Terms } from '../application/application.generated';
import { AcceptPersonalLoanOfferDocument, PersonalLoanOfferDocument } from './offer.generated';

type Order = { offerId: string };

/**
 * Missing terms and any other closure reason give undefined, so an offer that ended in another way
 * is not reported as done.
 */
const verdictOf = (terms: Terms | null | undefined) =>
  terms?.closureReason === PersonalLoanOfferClosureReason.Accepted ? done(terms) : undefined;

const acceptOffer: Submission<Order, Terms> = {
  name: 'AcceptPersonalLoanOffer',
  title: 'order.loan',
  tellsApart: { offerId: true },
  isDoneOnce: true,

  async send(variables, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: AcceptPersonalLoanOfferDocument,
      variables,
      context: { requestId },
    });
    return verdictOf(data?.acceptPersonalLoanOffer);
  },

  // The lookup bypasses the cache, because a cached offer could still show its state from before
  // the acceptance and hide that it went through.
  async find({ order }) {
    const { data } = await apolloClient.query({
      query: PersonalLoanOfferDocument,
      variables: order,
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.personalLoanOffer?.terms);
  },

  refresh() {
    invalidateCacheForPersonalLoanQueriesHandler();
    invalidateCacheAndRefetchQueries(['personalLoanOffer']);
    return refetchActivitiesAndBalances();
  },
};

export const useAcceptPersonalLoanOfferUseCase = (handlers: OutcomeHandlers<Order, Terms>) =>
  useSubmission(useRiskProfiled(acceptOffer), handlers);
