import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useNow } from '#/components/dates/useNow';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useMastercardRewardOffersAdjustmentsQuery, useMastercardRewardOffersQuery } from '../offers.generated';
import { getDataWithLastUpdated } from './MastercardOffer';
import { useMastercardRequestLanguage } from './useMastercardRequestLanguage';

export const useSchemeOffers = () =>
  useQueryState(
    useMastercardRewardOffersQuery({
      variables: { locale: useMastercardRequestLanguage() },
      fetchPolicy: 'cache-and-network',
    }),
    (data) => data.mastercardRewardOffers,
  );

const useAdjustments = (skip?: boolean, fetchPolicy?: WatchQueryFetchPolicy) =>
  useMastercardRewardOffersAdjustmentsQuery({
    variables: { locale: useMastercardRequestLanguage(), moreTransactionDetails: true },
    fetchPolicy,
    skip,
  });

/** The purchases that count for an offer. */
export function useOfferEligibleTransactions(offerId: string, skip?: boolean, fetchPolicy?: WatchQueryFetchPolicy) {
  const { data, loading, error, refetch } = useAdjustments(skip, fetchPolicy);
  const offer = data?.mastercardRewardOfferAdjustments.offers.find((each) => each.offerId === offerId);
  return { transactions: offer?.eligibleTransactions ?? [], loading, error, refetch };
}

/** The offers of the card scheme that the customer uses, for the progress of campaigns. */
export function useMastercardProgress(skip = false) {
  const language = useMastercardRequestLanguage();
  const { data, ...status } = useQueryState(
    useAdjustments(skip, 'cache-and-network'),
    (answer) => answer.mastercardRewardOfferAdjustments.offers,
  );
  const now = new Date(useNow(...(data ?? []).map(({ redemptionEndDate }) => redemptionEndDate)));
  return { offers: (data ?? []).map((offer) => getDataWithLastUpdated(offer, language, now)), ...status };
}
