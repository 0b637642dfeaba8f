/*
 * Joins the bank's posts and the card scheme's offers into one ranked list and filters it by
 * category and country. Each source is first brought into a common shape with its categories and
 * countries, then both are sorted together with the ranking and filtered last. Since the filter
 * runs here on loaded data, a new category or country changes none of the requests' arguments.
 */
import { useContentDate } from '#/core/content/useContentDate';
import { useQueryState } from '#/core/graphql/useQueryState';
import { PostLocation } from '../../hub/data/PostLocation';
import { useCampaignsV2 } from '../../hub/data/useCampaignsV2';
import { ALL_CATEGORIES_KEY } from '../categories/useCategoryItems';
import { useKivPicksRankingQuery } from '../offers.generated';
import { toMastercardOfferItem } from '../scheme/MastercardOffer';
import { useSchemeOffers } from '../scheme/schemeOffers';
import { useMastercardRequestLanguage } from '../scheme/useMastercardRequestLanguage';
import { EVERYWHERE_KEY, ISO_ALPHA_3_HK } from './countries';
import { getRankingMaps, type KivPicksOffer, KivPicksOfferSource, sortByRanking } from './ranking';

/**
 * Adds what the filter needs to an offer. Countries are three-letter codes, as in 'HKG'.
 */
type Placed = KivPicksOffer & { categories: readonly string[]; countries: readonly string[] };

/** The bank's own offers, which are posts. They hold in Hong Kong. */
function useKivSourcedOffers() {
  const date = useContentDate();
  const { campaigns, loading, error, refetch } = useCampaignsV2({
    locations: [PostLocation.KIV_PICKS],
    productCategory: ALL_CATEGORIES_KEY,
    allCategories: [],
    date,
  });
  const offers = campaigns.map(
    (campaign): Placed => ({
      source: KivPicksOfferSource.KIV,
      slug: campaign.slug,
      campaign,
      categories: campaign.productCategories,
      countries: [ISO_ALPHA_3_HK],
    }),
  );
  return { offers, isLoading: loading, hasError: Boolean(error), refetch };
}

function useSchemeSourcedOffers() {
  const language = useMastercardRequestLanguage();
  // Only data is replaced by offers; the loading and error state and refetch pass through under
  // their own names. Without data the list is empty.
  const { data, ...status } = useSchemeOffers();
  const offers = (data ?? []).map(
    (offer): Placed => ({
      source: KivPicksOfferSource.MASTERCARD,
      id: offer.id,
      type: offer.type,
      item: toMastercardOfferItem(offer, language),
      categories: offer.categories,
      countries: offer.countries,
    }),
  );
  return { offers, ...status };
}

/** The offers of one category and country. Those of one source show although the other's have failed. */
export function useKivPicksOffers({ category, country }: { category: string; country: string }) {
  const own = useKivSourcedOffers();
  const scheme = useSchemeSourcedOffers();
  const ranking = useQueryState(useKivPicksRankingQuery(), (data) => data.kivPicksRanking);

  // Without a ranking both maps are empty, and the offers take the fallback order. A failed
  // ranking therefore costs only the order and is not counted in hasError below.
  const all = sortByRanking([...own.offers, ...scheme.offers], getRankingMaps(ranking.data));
  const isLoading = own.isLoading || scheme.isLoading || ranking.isLoading;
  // The country codes come from all offers, not from the filtered ones; otherwise choosing Japan
  // would remove the countries that share no offer with it from the filter. Loading is reported
  // only while there is nothing to show, so the first source to bring offers ends it, whereas
  // isComplete waits for both sources and the ranking.
  return {
    offers: all.filter(
      ({ categories, countries }) =>
        (category === ALL_CATEGORIES_KEY || categories.includes(category)) &&
        (country === EVERYWHERE_KEY || countries.includes(country)),
    ),
    countryCodes: [...new Set(all.flatMap(({ countries }) => countries))],
    isLoading: isLoading && all.length === 0,
    hasError: own.hasError || scheme.hasError,
    /** Until all have answered, the countries are not known. */
    isComplete: !isLoading,
    // Runs the three requests side by side. The promise rejects as soon as one of them does,
    // though the others carry on.
    refetch: () => Promise.all([own.refetch(), scheme.refetch(), ranking.refetch()]),
  };
}
