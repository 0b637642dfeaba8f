/*
 * Tests the plain functions behind the offers: ranking, the first country and the status of an
 * offer by its end. They need neither rendering nor a network, as the inputs are passed in
 * directly, including the present time.
 */
import {
  MastercardRewardOfferActivationType,
  MastercardRewardOfferLanguageCode,
  MastercardRewardOfferType,
} from '#/core/graphql/schema.generated';
import { ProgressStatus } from '#/domain/rewards/campaigns/ProgressDataType';
import { getFirstCountry } from './kivPicks/countries';
import { getRankingMaps, type KivPicksOffer, KivPicksOfferSource, sortByRanking } from './kivPicks/ranking';
import { getDataWithLastUpdated } from './scheme/MastercardOffer';

const { KIV, MASTERCARD } = KivPicksOfferSource;

// 'abc' has a rank under both sources, so the map by id leaves it out. '42' stays in, because its
// second entry has no rank and is dropped before ids are counted; its rank of 0 must survive too.
test('an id that two offers share is ranked by its source only', () => {
  const { rankByOfferKey, rankByOfferId } = getRankingMaps([
    { source: KIV, offerId: 'abc', rank: 3 },
    { source: MASTERCARD, offerId: 'abc', rank: 5 },
    { source: ' Mastercard ', offerId: '42', rank: 0 },
    { source: KIV, offerId: '42', rank: null },
  ]);
  expect([...rankByOfferKey]).toEqual([
    ['kiv-abc', 3],
    ['mastercard-abc', 5],
    ['mastercard-42', 0],
  ]);
  expect([...rankByOfferId]).toEqual([['42', 0]]);
});

test('ranked offers come first, then the bank’s own, then those linked to the card', () => {
  const item = { id: '', activated: false, activationType: MastercardRewardOfferActivationType.Unknown };
  const scheme = (id: string, type: MastercardRewardOfferType): KivPicksOffer => ({
    source: MASTERCARD,
    id,
    type,
    item,
  });
  const campaign = {
    id: '',
    title: '',
    category: '',
    productCategories: [],
    coverImage: {},
    invitationCodesToRegister: [],
    group: '',
  };
  // The order is nearly the reverse of the expected one, so that leaving the list unsorted would
  // fail.
  const offers: KivPicksOffer[] = [
    scheme('any', MastercardRewardOfferType.Scheme),
    scheme('linked', MastercardRewardOfferType.Pclo),
    { source: KIV, slug: 'own', campaign: { ...campaign, slug: 'own' } },
    scheme('ranked', MastercardRewardOfferType.Scheme),
  ];
  // Only 'ranked' has a rank, 9. The other three are all at Infinity, and their fallback values of
  // 0, 1 and 2 order them as 'own', 'linked', 'any'.
  const sorted = sortByRanking(offers, getRankingMaps([{ source: MASTERCARD, offerId: 'ranked', rank: 9 }]));
  expect(sorted.map((offer) => ('slug' in offer ? offer.slug : offer.id))).toEqual(['ranked', 'own', 'linked', 'any']);
});

const japan = { isoAlpha2Code: 'JP', isoAlpha3Code: 'JPN', name: 'Japan', dialCode: '+81' };

// Japan is the only country passed in. Both of its codes lead to 'JPN', while 'FR' finds no match
// and gives everywhere, as do home and an unknown location.
test.each([
  ['HK', 'EVERYWHERE'],
  ['HKG', 'EVERYWHERE'],
  ['JP', 'JPN'],
  ['JPN', 'JPN'],
  ['FR', 'EVERYWHERE'],
  [undefined, 'EVERYWHERE'],
])('a customer in %s starts with the offers of %s', (location, country) => {
  expect(getFirstCountry(location, [japan])).toBe(country);
});

// The first end equals the present time passed in below and still counts as active, because the
// comparison is strict. One millisecond earlier the offer is completed, and without an end it
// stays active.
test.each([
  ['2026-05-01T00:00:00.000Z', ProgressStatus.Active],
  ['2026-04-30T23:59:59.999Z', ProgressStatus.Completed],
  [null, ProgressStatus.Active],
])('an offer that ends at %s is %s', (redemptionEndDate, status) => {
  const offer = getDataWithLastUpdated(
    {
      __typename: 'MastercardRewardOfferAdjustment',
      offerId: 'a',
      activated: true,
      activationType: MastercardRewardOfferActivationType.ManualActivation,
      redemptionEndDate,
      localizations: [],
      eligibleTransactions: null,
    },
    MastercardRewardOfferLanguageCode.EnUs,
    new Date('2026-05-01T00:00:00.000Z'),
  );
  expect(offer.status).toBe(status);
});
