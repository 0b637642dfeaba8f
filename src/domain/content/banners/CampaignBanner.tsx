import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import type { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { CrossSellBanner } from './CrossSellBanner';
import { usePlacedBanner } from './usePlacedBanner';

type Props = { location: CrossSellBannerLocation; onOpen?: (product: string | undefined, bannerId?: string) => void };

/** What is published for a hub and open to this customer. */
export function CampaignBanner({ location, onOpen }: Props) {
  const launcher = useLaunchUrl();
  const { banner } = usePlacedBanner(location, false);
  if (!banner?.ctaLink) return null;

  const open = launcher.onPressCta(banner.ctaLink);
  return (
    <>
      <CrossSellBanner
        backgroundColor={banner.backgroundColour}
        backgroundImageUri={banner.backgroundUri}
        thumbnailUri={banner.thumbnailUri}
        title={banner.title ?? ''}
        titleFontType={banner.titleTextType}
        ctaText={banner.ctaText}
        onPress={() => {
          onOpen?.(banner.tracking?.product, banner.id);
          open();
        }}
      />
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}
