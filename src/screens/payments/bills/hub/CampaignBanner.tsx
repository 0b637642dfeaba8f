import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { CrossSellBanner } from '#/screens/discover/banners/CrossSellBanner';
import { usePlacedBanner } from '#/screens/discover/banners/usePlacedBanner';
import { tagBillBanner } from '../billPaymentTaggings';

/** What is published for the hub and open to this customer. */
export function CampaignBanner() {
  const launcher = useLaunchUrl();
  const { banner } = usePlacedBanner(CrossSellBannerLocation.Bill_Payment, false);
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
          tagBillBanner(banner.tracking?.product, banner.id);
          open();
        }}
      />
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}
