import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { optional } from '#/core/analytics/parameters';

const bannerParameters = [
  optional('banner_slug', 'The banner; empty for a built-in one'),
  optional('banner_location', 'Where it stands'),
  optional('product', 'What it offers'),
  optional('product_group', 'The family of that product'),
];

const bannerId = optional('id', 'The banner');

const offerParameters = [
  optional('sourceDomain', 'What the customer has just done'),
  optional('targetDomain', 'Where the offer leads'),
  optional('id', 'What it offers'),
];

const event = <Parameter>(eventName: string, trigger: string, parameters: readonly Parameter[]) => ({
  eventName,
  trigger,
  description: 'Reach of the offers for other products',
  amplitude: { eventName, parameters },
  moengage: { eventName, parameters },
});

export const crossSalesTagging = {
  VIEW_CROSS_SELL_BANNER: event('view_cross_sell_banner', 'A banner is shown', bannerParameters),
  CLICK_CROSS_SELL_BANNER: event('click_cross_sell_banner', 'A banner is pressed', bannerParameters),
  cross_sales_banner_pressed: event('cross_sales_banner_pressed', 'A built-in banner is pressed', offerParameters),
} satisfies Record<string, EventDefinition>;

/** Of the banner on the home screen. */
export const heroBannerTagging = {
  VIEW_HERO_BANNER_HEBA: event('view_hero_banner_heba', 'The banner is shown', [bannerId, ...bannerParameters]),
  CLICK_HERO_BANNER_HEBA: event('click_hero_banner_heba', 'The banner is pressed', [bannerId, ...bannerParameters]),
} satisfies Record<string, EventDefinition>;

type BannerFacts = { slug: string; location: string; product?: string; productGroup?: string };

export const toBannerParams = ({ slug, location, product, productGroup }: BannerFacts) => ({
  banner_slug: slug,
  banner_location: location,
  product,
  product_group: productGroup,
});
