import { trackByTagger } from '#/core/analytics/trackByTagger';
import { useDelayedTrackScreenView } from '#/core/analytics/useDelayedTrackScreenView';
import type { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import type { CrossSellItem } from './builtInOffers';
import { crossSalesTagging, toBannerParams } from './crossSalesTagging';

/** Reports that the banner was seen, and gives its press handler, which reports too. */
export function useBannerPress(item: CrossSellItem | undefined, location: CrossSellBannerLocation) {
  const parameters = toBannerParams({ slug: item?.id ?? '', location, ...item?.tracking });
  useDelayedTrackScreenView(crossSalesTagging.VIEW_CROSS_SELL_BANNER, parameters, Boolean(item?.id));
  return item?.onPress && trackByTagger(crossSalesTagging.CLICK_CROSS_SELL_BANNER, parameters)(item.onPress);
}
