/*
 * Picks the one promotion banner for the dashboard. All sources are hooks and run on every render,
 * so a skip argument, worked out from the flags, holds back those that are not wanted. The segment
 * and the personalised source each take two queries in a row, the first giving variables to the
 * second, and `useNextBanner` then chooses from their list. The unified source brings its banner
 * ready, and whichever result is used is handed to `useRecordBanner`.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { useNextBanner, useRecordBanner } from '#/domain/content/banners/bannerHistory';
import {
  useGetPromotionBannerWithSegmentQuery,
  useGetPromotionBannerWithSlugsQuery,
} from '#/domain/content/banners/banners.generated';
import { mapPromotionBannerFragmentToMarketingBanner } from '#/domain/content/banners/MarketingBanner';
import { useBannerVariables } from '#/domain/content/banners/useBannerVariables';
import { usePlacedBanner } from '#/domain/content/banners/usePlacedBanner';
import { getFilterBySegmentOffsets, useGetCustomerRecommendationSegments } from './segments';
import { useCustomerExperience } from './useCustomerExperience';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    splash_and_hero_banner_use_personalized_api: true;
  }
}

const BANNER_EXPERIENCE_TYPES = ['HERO_BANNER'];

export function usePromotionBannerWithSegment(date: string | undefined, skip: boolean) {
  const { segments, isLoading } = useGetCustomerRecommendationSegments(skip);
  // An empty array vanishes in `flatMap`, so 'a', null, 'b' become 'a', 'b'.
  const segment = segments.flatMap(({ recommendationSegment }) => recommendationSegment || []);
  // Waits for the segments, which are a variable here. If they fail to load, this query still runs
  // with an empty list, and the filter below then keeps only banners without a segment.
  const { data, loading, error } = useGetPromotionBannerWithSegmentQuery({
    variables: { ...useBannerVariables(date), segment },
    skip: skip || isLoading,
  });
  const banners = (data?.contentfulKivStoryCollection?.items ?? [])
    .filter((item) => item !== null)
    .filter(getFilterBySegmentOffsets(segments))
    .map((item) => mapPromotionBannerFragmentToMarketingBanner(item));
  return { banners, loading, error };
}

export function usePromotionBannerWithPersonalizeApi(date: string | undefined, skip: boolean) {
  const picked = useCustomerExperience(BANNER_EXPERIENCE_TYPES, skip);
  // Unlike the segment query, this one stays skipped when the first query fails.
  const { data, loading, error } = useGetPromotionBannerWithSlugsQuery({
    variables: { ...useBannerVariables(date), slugs: picked.experiencesSlugs },
    skip: skip || picked.loading || Boolean(picked.error),
  });
  const banners = (data?.contentfulKivStoryCollection?.items ?? [])
    .filter((item) => item !== null)
    .map((item) => mapPromotionBannerFragmentToMarketingBanner(item, picked.slugParamMap.get(item.slug ?? '')));
  // A skipped query does not count as loading, so the first query's state has to be added while
  // the second one waits for it.
  return { banners, loading: picked.loading || loading, error: picked.error ?? error };
}

/** The dashboard's banner for this mount. Two flags say which of three sources is asked. */
export function usePromotionBanner(date?: string) {
  const isUnified = useIsCustomerFeatureFlagEnabled('unify_cross_sell_banners');
  const isPersonalised = useIsCustomerFeatureFlagEnabled('splash_and_hero_banner_use_personalized_api');

  // With the unified flag both hooks are skipped; without it exactly one runs. For example,
  // unified off and personalised on gives skip true here and false on the next line.
  const bySegment = usePromotionBannerWithSegment(date, isUnified || isPersonalised);
  const personal = usePromotionBannerWithPersonalizeApi(date, isUnified || !isPersonalised);
  const isLoading = bySegment.loading || personal.loading;
  const chosen = useNextBanner(isLoading, (isPersonalised ? personal : bySegment).banners, isUnified);
  const placed = usePlacedBanner(CrossSellBannerLocation.Dashboard, !isUnified, date);
  useRecordBanner(isUnified ? placed : chosen);

  // The hook that was skipped has no error of its own, so the first one found belongs to the
  // source that was asked.
  return isUnified
    ? { banner: placed.banner, isLoading: placed.isLoading, hasError: Boolean(placed.error) }
    : { banner: chosen.banner, isLoading, hasError: Boolean(bySegment.error ?? personal.error) };
}
