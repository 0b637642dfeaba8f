import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import type { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { CrossSellBanner } from './CrossSellBanner';
import { useBannerPress } from './useBannerPress';
import { useGetCrossSalesItem } from './useGetCrossSalesItem';

/** The offer at the end of a success page. It draws nothing until it has one. */
export function CrossSalesBanner({ location }: { location: CrossSellBannerLocation }) {
  const launcher = useLaunchUrl();
  const item = useGetCrossSalesItem(location, launcher);
  const onPress = useBannerPress(item, location);
  if (!item) return null;

  return (
    <>
      <CrossSellBanner
        backgroundColor={item.backgroundColour}
        backgroundImageUri={item.backgroundUri}
        thumbnailUri={item.thumbnailUri}
        title={item.title ?? ''}
        titleParam={item.titleParams}
        titleFontType={item.titleTextType}
        ctaText={item.ctaText}
        onPress={onPress}
      />
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}
