import { RectangleLoadingBase } from '#/components/skeletons/RectangleLoadingBase';

/** Also the width of a medium card. */
export const CARD_WIDTH_LOADING = 200;

export const SelectedMerchantLoadingCard = () => (
  <RectangleLoadingBase width={CARD_WIDTH_LOADING} height={216} borderRadius="xl" />
);
