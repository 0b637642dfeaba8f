/*
 * Checks the pure formatters of posts, highlights and merchants with small hand-made entries,
 * without rendering anything. Most entries leave out fields or are null, to pin down the defaults,
 * and the version cases expect the tests to run as iOS.
 */
import { config } from '#/core/config/config';
import { formatFeaturedData } from '#/domain/content/posts/formatFeaturedData';
import { formatHighlightItem } from './highlights/formatHighlightItem';
import {
  filterMerchantsByOfferType,
  formatMerchantDetail,
  formatSelectedMerchantData,
  shouldShowSpecialPromotion,
} from './merchants/formatMerchants';

/**
 * One major above the app's own version, whatever that is: 4.12.3 would give 5.0.0.
 */
const NEXT_VERSION = `${Number(config.appVersion.split('.')[0]) + 1}.0.0`;
const OLD_VERSION = '0.0.1';
const sys = (id: string) => ({ sys: { id } });

// The shuffled post has order 1 and comes first in the input, which shows that its order does not
// count. There is only one such post, because the place of several would be random.
test('fixed posts stand by their order, those without one last, and before all shuffled ones', () => {
  const posts = formatFeaturedData([
    { slug: 'shuffled', order: 1, shouldShufflePost: true },
    { slug: 'third', order: 3 },
    { slug: 'null', order: null },
    { slug: 'first', order: 1 },
    { slug: 'zero', order: 0 },
    null,
    { slug: 'none' },
  ]);
  // 'null', 'zero' and 'none' share the last rank, and the stable sort leaves them as they stood
  // in the input.
  expect(posts.map(({ slug }) => slug)).toEqual(['first', 'third', 'null', 'zero', 'none', 'shuffled']);
});

test('what is for another version of the app on this phone is left out', () => {
  const posts = formatFeaturedData([
    { slug: 'too new', iOsMinimumVersion: NEXT_VERSION },
    { slug: 'too old', iOsMaximumVersion: OLD_VERSION },
    { slug: 'android only matters there', androidMaximumVersion: OLD_VERSION },
  ]);
  // Its Android limit would rule the post out there, but is not looked at on iOS.
  expect(posts.map(({ slug }) => slug)).toEqual(['android only matters there']);

  // Merchants spell the field `iosMinimumVersion`, while posts write `iOsMinimumVersion`.
  const merchants = formatSelectedMerchantData([
    { slug: 'too new', iosMinimumVersion: NEXT_VERSION },
    { slug: 'moves', shouldShuffleOffer: true },
    null,
    { slug: 'b' },
    { slug: 'a' },
  ]);
  // 'b' stays before 'a', so merchants without an order keep their input order rather than an
  // alphabetical one. The shuffled one moves behind them.
  expect(merchants.map(({ slug }) => slug)).toEqual(['b', 'a', 'moves']);
});

test('a highlight with nothing in it, or an icon that the app lacks, is still whole', () => {
  expect(formatHighlightItem(null)).toMatchObject({ id: '', title: '', backgroundImage: { uri: '' } });
  // Covers the three ways to the fallback icon: an unknown name, an empty one and a missing one.
  expect(formatHighlightItem({ iconName: 'not-an-icon', primaryCtaIcon: '' })).toMatchObject({
    iconName: 'insight',
    primaryCtaIcon: 'insight',
    secondaryCtaIcon: 'insight',
  });
});

test('a merchant’s empty offers lose their codes and keep their place', () => {
  const { offers, carouselOffers, tncSections } = formatMerchantDetail({
    offersCollection: { items: [{ referralCode: '', qrCode: { url: '' } }, null] },
    carouselCollection: { items: [{ percentage: null }] },
  });
  // The null offer is counted too, so positions in the list match those in the content.
  expect(offers).toHaveLength(2);
  expect(offers[0]).toMatchObject({ referralCode: undefined, qrCode: undefined });
  // A null percentage becomes 0, and an offer without an icon gets 'link'.
  expect(carouselOffers).toMatchObject([{ percentage: 0, iconName: 'link' }]);
  expect(tncSections).toEqual([]);
});

test('merchants are filtered by the types of all their offers', () => {
  // The first merchant has its type only in the carousel, so a filter that read the plain offers
  // alone would miss it. The last one holds an offer without a type and a null, neither of which
  // may throw or match.
  const merchants = formatSelectedMerchantData([
    { slug: 'in its carousel', carouselCollection: { items: [{ offerType: sys('food') }] } },
    { slug: 'another type', offersCollection: { items: [{ offerType: sys('travel') }] } },
    { slug: 'no type', offersCollection: { items: [{}, null] } },
  ]);
  expect(filterMerchantsByOfferType(merchants, [{ value: 'food' }]).map(({ slug }) => slug)).toEqual([
    'in its carousel',
  ]);
  // `toBe` asks for the very same array: with no types chosen, nothing is filtered or copied.
  expect(filterMerchantsByOfferType(merchants, [])).toBe(merchants);
});

/**
 * The offset is in days of 86,400,000 milliseconds, so `day(-1)` is 24 hours ago.
 */
const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString();

// One date is enough to show a promotion, and the missing side is then open; with neither date it
// stays hidden.
test.each([
  ['without dates', '', '', false],
  ['begun, without an end', day(-1), '', true],
  ['yet to begin', day(1), '', false],
  ['over', day(-2), day(-1), false],
  ['without a start, not over', '', day(1), true],
])('a special promotion %s', (_, specialPromotionStartDate, specialPromotionEndDate, expected) => {
  expect(shouldShowSpecialPromotion({ specialPromotionStartDate, specialPromotionEndDate })).toBe(expected);
});
