import { useState } from 'react';
import type { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { useOptionalText } from '#/core/texts/optionalText';
import { useRecordBanner } from './bannerHistory';
import { useCoverToOfferQuery } from './banners.generated';
import {
  CROSS_SELL_SOURCE,
  type CrossSellItem,
  CrossSellLocationToCrossSalesBannerLocation,
  getBuiltInOffers,
  getRandomItem,
} from './builtInOffers';
import { usePlacedBanner } from './usePlacedBanner';

type Launcher = ReturnType<typeof useLaunchUrl>;

function useGetCrossSellBannerItemAdapter(location: CrossSellBannerLocation, skip: boolean, { onPressCta }: Launcher) {
  const choice = usePlacedBanner(location, skip);
  useRecordBanner(choice);
  const { banner } = choice;
  if (!banner?.ctaLink) return banner;
  return { ...banner, onPress: onPressCta(banner.ctaLink, { source: CROSS_SELL_SOURCE }) };
}

/** The launcher is the caller's, which draws its question before a link leaves the app. */
export function useGetCrossSalesItem(location: CrossSellBannerLocation, launcher: Launcher): CrossSellItem | undefined {
  const isUnified = useIsCustomerFeatureFlagEnabled('unify_cross_sell_banners');
  const optionalText = useOptionalText();
  const [mountedAt] = useState(Date.now);
  const cover = useCoverToOfferQuery({ skip: isUnified });
  const published = useGetCrossSellBannerItemAdapter(location, !isUnified, launcher);

  if (isUnified) return published;
  const source = CrossSellLocationToCrossSalesBannerLocation[location];
  if (!source || cover.loading) return undefined;
  return getRandomItem(getBuiltInOffers(source, cover.data, optionalText, launcher.onPressCta), mountedAt);
}
