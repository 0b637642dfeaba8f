/*
 * Fills PromotionTooltip with the icon and translated words for asset baskets. The hub's props are
 * spread first, so the values set here win over any of the same name.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { HubTooltipProps } from '../../hub/InvestmentsHubContext';
import { PromotionTooltip } from './PromotionTooltip';

export function AssetBasketPromotionTooltip(props: HubTooltipProps) {
  const t = useTranslation();
  return (
    <PromotionTooltip
      {...props}
      containerExtraPadding
      icon="groceries"
      title={t('investments.assetBasketPromotion.tooltip.title')}
      description={t('investments.assetBasketPromotion.tooltip.description')}
      linkText={t('investments.assetBasketPromotion.tooltip.learnMore')}
    />
  );
}
