import { NavigationService } from '#/core/navigation/NavigationService';
import { createTestStore } from '#testing/createTestStore';
import { CrossSalesLocation, getBuiltInOffers } from './builtInOffers';
import { getNextBanner } from './getNextBanner';

test.each([
  ['ab', '', 'a', 'a'],
  ['ab', 'a', 'b', 'ab'],
  ['ab', 'bxa', 'b', 'xab'],
  ['', 'a', undefined, 'a'],
])('of "%s" after "%s" comes %s', (ids, history, next, newHistory) => {
  const choice = getNextBanner(
    [...ids].map((id) => ({ id })),
    [...history],
  );
  expect([choice.banner?.id, choice.newHistory.join('')]).toEqual([next, newHistory]);
});

test('built-in offers need a picture and a customer who can take them up, and lead to a link or else to a post', () => {
  const texts: Record<string, string> = {
    'insurance.travel.crossSales.banner.url.zephyrTimeDeposit': 'travel.png',
    'insurance.travel.crossSales.banner.slug.zephyrTimeDeposit': 'insurance-travel-product-detail',
    'insurance.personalAccident.crossSales.banner.url.zephyrTimeDeposit': '  ',
    'insurance.personalAccident.crossSales.banner.url.timeDeposit': 'accident.png',
    'accounts.timeDeposit.crossSales.banner.url.2': 'deposit.png',
    'accounts.timeDeposit.crossSales.banner.slug.2': 'summer-rates',
  };
  createTestStore();
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation();
  const openLink = jest.fn();
  const eligibility = (isEligible: boolean) => ({ __typename: 'BancassuranceEligibility' as const, isEligible });
  const findOffers = (isTravelOpen: boolean) =>
    getBuiltInOffers(
      CrossSalesLocation.ZEPHYR_TIME_DEPOSIT,
      { travel: eligibility(isTravelOpen), accident: eligibility(true) },
      (key) => texts[key] ?? '',
      (link) => () => openLink(link),
    );
  const offers = findOffers(true);
  for (const { onPress } of offers) onPress?.();

  expect(offers.map(({ backgroundUri }) => backgroundUri)).toEqual(['travel.png', 'deposit.png']);
  expect(findOffers(false).map(({ backgroundUri }) => backgroundUri)).toEqual(['deposit.png']);
  expect(openLink.mock.calls).toEqual([['insurance-travel-product-detail']]);
  expect(navigate.mock.calls).toEqual([
    ['DiscoverFeatured', { featuredPostMetadata: { slug: 'summer-rates' }, source: 'Cross sell' }],
  ]);
});
