/*
 * Shows one promotion as a hero banner, reports its view and its press under the same tagging
 * parameters, and opens its link through a launcher that it shares with the external link popup.
 */
import { trackByTagger } from '#/core/analytics/trackByTagger';
import { useTrackScreenView } from '#/core/analytics/useTrackScreenView';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { heroBannerTagging, toBannerParams } from '#/domain/content/banners/crossSalesTagging';
import type { MarketingBanner } from '#/domain/content/banners/MarketingBanner';
import { HeroBanner } from './HeroBanner';

type Props = Pick<MarketingBanner, 'id' | 'title' | 'thumbnailUri' | 'tracking'> & {
  titleParam?: MarketingBanner['titleParams'];
  titleFontType?: string;
  deepLinkUrl?: string;
};

export function KivStoryPromotionBanner({ id = '', title = '', deepLinkUrl, tracking, ...look }: Props) {
  const launcher = useLaunchUrl();
  // `tracking` is spread last, so a `slug` or `location` inside it replaces the defaults given
  // here.
  const parameters = { id, ...toBannerParams({ slug: id, location: 'Dashboard', ...tracking }) };
  useTrackScreenView(heroBannerTagging.VIEW_HERO_BANNER_HEBA, parameters);

  const track = trackByTagger(heroBannerTagging.CLICK_HERO_BANNER_HEBA, parameters);
  // Without a deep link the banner gets no press handler at all, so no click is tracked either.
  return (
    <>
      <HeroBanner title={title} {...look} onPress={deepLinkUrl ? track(launcher.onPressCta(deepLinkUrl)) : undefined} />
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}
