import { useNow } from '#/components/dates/useNow';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useMastercardRewardOffersAdjustmentsQuery, useMastercardRewardOffersQuery } from '../offers.generated';
import { getDataWithLastUpdated } from './MastercardOffer';
import { useMastercardRequestLanguage } from './useMastercardRequestLanguage';

const useOffersQuery = () =>
  useMastercardRewardOffersQuery({
    variables: { locale: useMastercardRequestLanguage() },
    fetchPolicy: 'cache-and-network',
  });

export const useSchemeOffers = () => useQueryState(useOffersQuery(), (data) => data.mastercardRewardOffers);

/** One that was not on the list before may be new: it is missing only when the bank has answered again. */
export const useSchemeOffer = (offerId: string) =>
  useQueryState(useOffersQuery(), (data) => data.mastercardRewardOffers.find(({ id }) => id === offerId));

const useAdjustments = (skip?: boolean) =>
  useQueryState(
    useMastercardRewardOffersAdjustmentsQuery({
      variables: { locale: useMastercardRequestLanguage(), moreTransactionDetails: true },
      fetchPolicy: 'cache-and-network',
      skip,
    }),
    (data) => data.mastercardRewardOfferAdjustments.offers,
  );

/** The purchases that count for an offer. */
export function useOfferEligibleTransactions(offerId: string) {
  const { data: offers, ...status } = useAdjustments();
  return { transactions: offers?.find((offer) => offer.offerId === offerId)?.eligibleTransactions ?? [], ...status };
}

/** The offers of the card scheme that the customer uses, for the progress of campaigns. */
export function useMastercardProgress(skip = false) {
  const language = useMastercardRequestLanguage();
  const { data, ...status } = useAdjustments(skip);
  const now = new Date(useNow(...(data ?? []).map(({ redemptionEndDate }) => redemptionEndDate)));
  return { offers: (data ?? []).map((offer) => getDataWithLastUpdated(offer, language, now)), ...status };
}
