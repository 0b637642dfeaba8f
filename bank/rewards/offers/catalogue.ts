import { artwork, type Motif, type Palette } from '../../content/artwork/artwork.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import { partnerNamed } from '../../content/merchants/catalogue.ts';
import type { MastercardRewardOfferActivationType, MastercardRewardOfferType } from '../../frame/schema.generated.ts';

export interface SchemeOffer {
  readonly id: string;
  readonly type: MastercardRewardOfferType;
  readonly activationType: MastercardRewardOfferActivationType;
  /** Purchases count where the English name is the merchant's. */
  readonly merchant: Wording;
  readonly headline: Wording;
  readonly countries: readonly string[];
  readonly categories: readonly string[];
  readonly cover: string;
  /** Of the purchase, in Hong Kong dollars. */
  readonly percentage: number;
  readonly minimum: string;
  /** For one customer in all. */
  readonly maximum: string;
  /** The last day, counted from that of the seed. */
  readonly lastDay: number;
}

type Terms = Pick<SchemeOffer, 'percentage' | 'minimum' | 'maximum' | 'lastDay'>;

const offer = (
  id: string,
  merchant: Wording,
  [category, ...countries]: readonly [category: string, ...countries: string[]],
  picture: readonly [Motif, Palette],
  { percentage, minimum, maximum, lastDay }: Terms,
  more: Partial<SchemeOffer> = {},
): SchemeOffer => ({
  id,
  type: 'PCLO',
  activationType: 'MANUAL_ACTIVATION',
  merchant,
  headline: {
    en: `${percentage}% back on ${grouped(minimum)} HKD or more`,
    zh: `簽賬滿 ${grouped(minimum)} HKD 享 ${percentage}% 回贈`,
  },
  countries,
  categories: [category],
  cover: artwork(...picture, 'card'),
  percentage,
  minimum,
  maximum,
  lastDay,
  ...more,
});

export const SCHEME_OFFERS: readonly SchemeOffer[] = [
  offer('pier-seven-coffee', partnerNamed('pier-seven'), ['DINING', 'HKG'], ['coffee', 'amber'], {
    percentage: 15,
    minimum: '40',
    maximum: '60',
    lastDay: 40,
  }),
  offer('circuit-lane', partnerNamed('circuit-lane'), ['SHOPPING', 'HKG'], ['phone', 'blue'], {
    percentage: 5,
    minimum: '1000',
    maximum: '300',
    lastDay: 25,
  }),
  offer(
    'northwind-market',
    { en: 'Northwind Market', zh: '北風市集' },
    ['SHOPPING', 'HKG'],
    ['groceries', 'jade'],
    { percentage: 8, minimum: '300', maximum: '80', lastDay: 33 },
    { activationType: 'AUTO_ACTIVATION' },
  ),
  offer('stillwater-spa', partnerNamed('still-water-spa'), ['WELLNESS', 'HKG'], ['health', 'purple'], {
    percentage: 12,
    minimum: '500',
    maximum: '150',
    lastDay: 18,
  }),
  offer('maple-garden-ryokan', partnerNamed('maple-ryokan'), ['TRAVEL', 'JPN'], ['japan', 'coral'], {
    percentage: 10,
    minimum: '2000',
    maximum: '500',
    lastDay: 75,
  }),
  offer(
    'kamo-river-ramen',
    { en: 'Kamo River Ramen', zh: '鴨川拉麵' },
    ['DINING', 'JPN'],
    ['food', 'amber'],
    { percentage: 10, minimum: '100', maximum: '50', lastDay: 75 },
    { type: 'SCHEME', activationType: 'AUTO_ACTIVATION' },
  ),
  offer(
    'bayline-outfitters',
    { en: 'Bayline Outfitters', zh: '灣線戶外用品' },
    ['SHOPPING', 'USA'],
    ['shopping', 'coral'],
    { percentage: 7, minimum: '800', maximum: '250', lastDay: 60 },
  ),
  offer(
    'harbour-brunch',
    { en: 'Juniper Diner', zh: '杜松餐室' },
    ['DINING', 'USA', 'HKG'],
    ['food', 'jade'],
    { percentage: 10, minimum: '200', maximum: '100', lastDay: 50 },
    { type: 'SCHEME', activationType: 'UNKNOWN' },
  ),
];

export const schemeOfferOf = (id: string) => SCHEME_OFFERS.find((each) => each.id === id);

/** The bank's own offers go by the slug of their post. One of them shares its id with an offer of the scheme. */
export const RANKING = [
  { source: 'KIV', offerId: 'picks-rooftop-cinema', rank: 1 },
  { source: 'MASTERCARD', offerId: 'pier-seven-coffee', rank: 2 },
  { source: 'KIV', offerId: 'harbour-brunch', rank: 3 },
  { source: 'MASTERCARD', offerId: 'maple-garden-ryokan', rank: 4 },
  { source: 'MASTERCARD', offerId: 'harbour-brunch', rank: 9 },
];
