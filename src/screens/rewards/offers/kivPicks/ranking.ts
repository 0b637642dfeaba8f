/*
 * Sorts offers of two sources by a ranking that comes separately from them. An offer is a union
 * told apart by its source, and is identified by a slug in one case and by an id in the other. The
 * ranking becomes two maps, by source with id and by id alone; sorting tries them in this order
 * and then falls back on the kind of offer.
 */
import { MastercardRewardOfferType } from '#/core/graphql/schema.generated';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import type { MastercardOfferItem } from '../scheme/MastercardOffer';

export const KivPicksOfferSource = { KIV: 'KIV', MASTERCARD: 'MASTERCARD' } as const;
export type KivPicksOfferSource = (typeof KivPicksOfferSource)[keyof typeof KivPicksOfferSource];

type KivSourcedOffer = { source: typeof KivPicksOfferSource.KIV; slug: string; campaign: CampaignRecord };
type SchemeSourcedOffer = {
  source: typeof KivPicksOfferSource.MASTERCARD;
  id: string;
  type: MastercardRewardOfferType;
  item: MastercardOfferItem;
};
export type KivPicksOffer = KivSourcedOffer | SchemeSourcedOffer;

type Ranked = { source?: string | null; offerId?: string | null; rank?: number | null } | null;

type Identity = Pick<KivSourcedOffer, 'source' | 'slug'> | Pick<SchemeSourcedOffer, 'source' | 'id'>;

export const getOfferId = (offer: Identity) => ('slug' in offer ? offer.slug : offer.id);

/**
 * Entries and offers both get their keys here, so that they match. ' Mastercard ' with '42' gives
 * 'mastercard-42'; the id itself is not normalised.
 */
export const getRankingKey = (source: string, offerId: string) => `${source.trim().toLowerCase()}-${offerId}`;

export const getOfferKey = (offer: Identity) => getRankingKey(offer.source, getOfferId(offer));

/** For offers that nobody has ranked: the bank's own come first, then those linked to the customer's card. */
export function getFallbackRanking(
  offer: Pick<KivSourcedOffer, 'source'> | Pick<SchemeSourcedOffer, 'source' | 'type'>,
) {
  if (offer.source === KivPicksOfferSource.KIV) return 0;
  return offer.type === MastercardRewardOfferType.Pclo ? 1 : 2;
}

/** By its id alone an offer is found only if no other has the same. */
export function getRankingMaps(entries: readonly Ranked[] | null | undefined) {
  // An entry without a source, id or rank is dropped. The rank is tested by its type because 0 is
  // a valid rank and would fail a test for truth.
  const complete = (entries ?? []).flatMap((entry) =>
    entry?.source && entry.offerId && typeof entry.rank === 'number'
      ? { source: entry.source, offerId: entry.offerId, rank: entry.rank }
      : [],
  );
  // Counts complete entries only, so one without a rank does not make an id ambiguous.
  const isUnique = ({ offerId }: { offerId: string }) =>
    complete.filter((entry) => entry.offerId === offerId).length === 1;
  // If the same source and id occur twice, the later rank wins in the first map, and the second
  // map leaves the id out.
  return {
    rankByOfferKey: new Map(complete.map(({ source, offerId, rank }) => [getRankingKey(source, offerId), rank])),
    rankByOfferId: new Map(complete.filter(isUnique).map(({ offerId, rank }) => [offerId, rank])),
  };
}

/** The ranked ones first. Offers of one rank keep their order. */
export function sortByRanking<Offer extends KivPicksOffer>(
  offers: readonly Offer[],
  { rankByOfferKey, rankByOfferId }: ReturnType<typeof getRankingMaps>,
): Offer[] {
  // The lookup by id helps when the ranking names a source differently from the offer. Infinity
  // puts offers without a rank behind the ranked ones.
  const rankOf = (offer: Offer) =>
    rankByOfferKey.get(getOfferKey(offer)) ?? rankByOfferId.get(getOfferId(offer)) ?? Number.POSITIVE_INFINITY;
  // Works on a copy, since sort changes its array in place.
  return [...offers].sort((a, b) => {
    const [first, second] = [rankOf(a), rankOf(b)];
    // Equality is tested first because Infinity - Infinity is NaN, which gives no order. Otherwise
    // the lower rank comes first.
    return first === second ? getFallbackRanking(a) - getFallbackRanking(b) : first - second;
  });
}
