/*
 * Finds the latest loan offer from one of two queries: a list that is searched here for the newest
 * counter-offer, or a single offer taken as it comes. Two feature flags choose, so at most one
 * query runs.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { LoanOfferOrigin } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { type LoanOfferFragment, useGetLoanOffersQuery, useGetSingleLoanOfferQuery } from './latestOffer.generated';

/** Of two with the same date, the later in the list. */
const latestCounterOffer = (offers: readonly LoanOfferFragment[]) =>
  offers
    .filter(({ origin }) => origin === LoanOfferOrigin.CounterOffer)
    .sort((a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt))
    .at(-1);

export function useLoanOffers() {
  const hasOffers = useIsCustomerFeatureFlagEnabled('loan_offer_v2');
  const asksForOne = useIsCustomerFeatureFlagEnabled('loan_offer_api_v2');
  // Runs with `loan_offer_v2` on and `loan_offer_api_v2` off. `latestCounterOffer` sorts the copy
  // made by `filter`, so the query's array stays untouched; without a counter-offer it gives
  // undefined.
  const list = useQueryState(useGetLoanOffersQuery({ skip: !hasOffers || asksForOne }), (answer) =>
    latestCounterOffer(answer.getLoanOffers),
  );
  const single = useQueryState(
    useGetSingleLoanOfferQuery({ skip: !hasOffers || !asksForOne }),
    (answer) => answer.getSingleLoanOffer,
  );
  const { data, refetch, isLoading } = asksForOne ? single : list;
  // With the offers switched off, `data` is ignored whatever it holds.
  return { latestLoanOffer: hasOffers ? data : undefined, refetchLoanOffers: refetch, isLoading };
}
