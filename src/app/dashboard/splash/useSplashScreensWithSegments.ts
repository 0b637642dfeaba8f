/*
 * Queries the splash screens for the customer's segments and narrows them down to those that may
 * be shown. The rotation picks from the result, so its order matters.
 */
import { checkVersionCompatibilityWithVersionInfo } from '#/core/appVersion/versionRules';
import { useBannerVariables } from '#/domain/content/banners/useBannerVariables';
import { getFilterBySegmentOffsets } from '#/screens/discover/banners/segments';
import { mapToSplashScreen } from './SplashScreenContent';
import { useGetSplashScreensWithSegmentQuery } from './splash.generated';
import { useMgmSplashId } from './useMgmSplashId';

type Segments = Parameters<typeof getFilterBySegmentOffsets>[0];

/** What this customer may see with this version of the app, in the editors' order. */
export function useSplashScreensWithSegments({ segments, skip }: { segments: Segments; skip: boolean }) {
  const referralId = useMgmSplashId();
  const segment = segments.flatMap(({ recommendationSegment }) => recommendationSegment || []);
  const { data, loading, error } = useGetSplashScreensWithSegmentQuery({
    variables: { ...useBannerVariables(), segment },
    skip,
  });
  // Empty entries go first, since the later filters read fields. Mapping comes last because it
  // drops fields that are not part of the screen's content. The referral's screen is taken out, as
  // it has its own hook and must not take a turn here.
  const items = (data?.contentfulDashboardSplashScreenCollection?.items ?? [])
    .filter((entry) => entry !== null)
    .filter(checkVersionCompatibilityWithVersionInfo)
    .filter(getFilterBySegmentOffsets(segments))
    .filter(({ id }) => id !== referralId)
    .map(mapToSplashScreen);
  return { items, isLoading: loading, hasError: Boolean(error) };
}
