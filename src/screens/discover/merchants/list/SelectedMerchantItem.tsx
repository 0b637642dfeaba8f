import type { SelectedMerchant } from '../formatMerchants';
import { SelectedMerchantCardV2 } from '../SelectedMerchantCardV2';
import { onPressSelectedMerchantDetailPage } from './onPressSelectedMerchantDetailPage';

/** A merchant of a list, whose card opens its page. */
export const SelectedMerchantItem = ({ merchant, size }: { merchant: SelectedMerchant; size: 'MD' | 'LG' }) => (
  <SelectedMerchantCardV2
    size={size}
    id={merchant.id}
    title={merchant.merchantName}
    merchantName={merchant.linkedMerchant?.name ?? ''}
    merchantLogo={merchant.merchantLogo}
    merchantCoverImage={merchant.merchantCoverImage}
    carouselOffers={merchant.carouselOffers}
    onPressTouchable={onPressSelectedMerchantDetailPage(merchant)}
  />
);
