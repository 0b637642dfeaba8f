import type { PromotionBannerFragment } from './banners.generated';

export type BannerParams = Readonly<Record<string, string>>;

export type MarketingBanner = {
  id?: string;
  title?: string;
  titleParams?: BannerParams;
  titleTextType?: string;
  ctaText?: string;
  ctaLink?: string;
  backgroundColour?: string;
  backgroundUri?: string;
  thumbnailUri?: string;
  tracking?: { product?: string; productGroup?: string };
};

export function mapPromotionBannerFragmentToMarketingBanner(
  entry: PromotionBannerFragment,
  params?: BannerParams,
): MarketingBanner {
  return {
    id: entry.slug ?? undefined,
    title: entry.title ?? undefined,
    titleParams: params,
    titleTextType: entry.titleTextType ?? undefined,
    ctaText: entry.ctaText ?? undefined,
    ctaLink: entry.ctaUrl ?? undefined,
    backgroundColour: entry.backgroundColour ?? undefined,
    backgroundUri: entry.background?.url,
    thumbnailUri: entry.thumbnail?.url,
    tracking: { product: entry.product ?? undefined, productGroup: entry.productGroup ?? undefined },
  };
}
