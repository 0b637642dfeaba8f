import { trackByTagger } from '#/core/analytics/trackByTagger';
import { getFeatures } from '#/core/features/registry';
import type { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { DeeplinkTypes } from '#/core/links/linkTypes';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { CoverToOfferQuery } from './banners.generated';
import { crossSalesTagging } from './crossSalesTagging';
import type { MarketingBanner } from './MarketingBanner';

export const CROSS_SELL_SOURCE = 'Cross sell';

export type CrossSellItem = MarketingBanner & { onPress?: () => void };

/** What the customer has just done. Each value ends the keys of that place's content strings. */
export const CrossSalesLocation = {
  REQUEST_MONEY: 'requestMoney',
  FPS: 'fps',
  LOAN_ON_CARD: 'loanOnCard',
  SPLIT_PURCHASE: 'splitPurchase',
  ZEPHYR_TIME_DEPOSIT: 'zephyrTimeDeposit',
  TIME_DEPOSIT: 'timeDeposit',
  ZEPHYR: 'zephyr',
  BANCA_POLICY_PA: 'policyPersonalAccident',
  BANCA_POLICY_TRAVEL: 'policyTravel',
} as const;
export type CrossSalesLocation = (typeof CrossSalesLocation)[keyof typeof CrossSalesLocation];

/** What is offered. */
export const CrossSalesDomain = {
  INSURANCE_TRAVEL: 'INSURANCE_TRAVEL',
  INSURANCE_PERSONAL_ACCIDENT: 'INSURANCE_PERSONAL_ACCIDENT',
  CAMPAIGN: 'CAMPAIGN',
  DEPOSITS_3: 'DEPOSITS_3',
  DEPOSITS_4: 'DEPOSITS_4',
} as const;
export type CrossSalesDomain = (typeof CrossSalesDomain)[keyof typeof CrossSalesDomain];

export const CrossSellLocationToCrossSalesBannerLocation: Record<CrossSellBannerLocation, CrossSalesLocation | null> = {
  Dashboard: null,
  Bill_Payment: null,
  Remittance: null,
  Transfer_Done: CrossSalesLocation.FPS,
  Pull_Funds_Done: CrossSalesLocation.FPS,
  Request_Money_Done: CrossSalesLocation.REQUEST_MONEY,
  Loan_On_Card_Done: CrossSalesLocation.LOAN_ON_CARD,
  Split_Purchase_Done: CrossSalesLocation.SPLIT_PURCHASE,
  Time_Deposit_Done_Zephyr: CrossSalesLocation.ZEPHYR_TIME_DEPOSIT,
  Time_Deposit_Done_Cash: CrossSalesLocation.TIME_DEPOSIT,
  Zephyr_Done: CrossSalesLocation.ZEPHYR,
  Policy_Personal_Accident_Done: CrossSalesLocation.BANCA_POLICY_PA,
  Policy_Travel_Done: CrossSalesLocation.BANCA_POLICY_TRAVEL,
};

type Offer = { uri: string; slug: string; identifier: CrossSalesDomain; source: CrossSalesLocation };
type OnPressCta = (address: string) => () => void;

function toItems({ uri, slug, identifier, source }: Offer, open: () => void): CrossSellItem[] {
  if (!uri.trim()) return [];
  const track = trackByTagger(crossSalesTagging.cross_sales_banner_pressed, {
    sourceDomain: source,
    targetDomain: slug,
    id: identifier,
  });
  return [{ backgroundUri: uri, onPress: track(open) }];
}

export const generateCrossSellDataItemWithFeaturePostLink = (offer: Offer) =>
  toItems(offer, () =>
    NavigationService.navigateWithParams(Routes.DiscoverFeatured, {
      featuredPostMetadata: { slug: offer.slug },
      source: CROSS_SELL_SOURCE,
    }),
  );

const isLinkHost = (slug: string) =>
  Object.values<string>(DeeplinkTypes).includes(slug) ||
  getFeatures().some(({ links }) => links && Object.hasOwn(links, slug));

export const generateCrossSellDataItem = ({ onPressCta, ...offer }: Offer & { onPressCta: OnPressCta }) =>
  isLinkHost(offer.slug) ? toItems(offer, onPressCta(offer.slug)) : generateCrossSellDataItemWithFeaturePostLink(offer);

/** Editors decide which of these show: an offer without a picture drops out, as does cover that is not for the customer. */
export function getBuiltInOffers(
  source: CrossSalesLocation,
  cover: CoverToOfferQuery | undefined,
  optionalText: (key: string) => string,
  onPressCta: OnPressCta,
): CrossSellItem[] {
  const offer = (identifier: CrossSalesDomain, product: string, ending: string = source) =>
    generateCrossSellDataItem({
      uri: optionalText(`${product}.crossSales.banner.url.${ending}`),
      slug: optionalText(`${product}.crossSales.banner.slug.${ending}`),
      identifier,
      source,
      onPressCta,
    });
  const travel = cover?.travel.isEligible ? offer(CrossSalesDomain.INSURANCE_TRAVEL, 'insurance.travel') : [];
  const accident = cover?.accident.isEligible
    ? offer(CrossSalesDomain.INSURANCE_PERSONAL_ACCIDENT, 'insurance.personalAccident')
    : [];
  const common = offer(CrossSalesDomain.CAMPAIGN, 'common');

  switch (source) {
    case CrossSalesLocation.REQUEST_MONEY:
    case CrossSalesLocation.FPS:
      return [...common, ...travel, ...accident];
    case CrossSalesLocation.ZEPHYR_TIME_DEPOSIT:
    case CrossSalesLocation.TIME_DEPOSIT:
      return [
        ...travel,
        ...accident,
        ...common,
        ...offer(CrossSalesDomain.DEPOSITS_3, 'accounts.timeDeposit', '1'),
        ...offer(CrossSalesDomain.DEPOSITS_4, 'accounts.timeDeposit', '2'),
      ];
    default:
      return [...travel, ...accident];
  }
}

/** Picks by the clock. */
export const getRandomItem = <Item>(items: readonly Item[], now = Date.now()): Item | undefined =>
  items[now % items.length];
