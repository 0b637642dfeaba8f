/*
 * Fills PromotionTooltip with the icon and translated words for IPOs, and asks for extra container
 * padding. The hub's props, such as the press handler, pass straight through.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { HubTooltipProps } from '../../hub/InvestmentsHubContext';
import { PromotionTooltip } from './PromotionTooltip';

export function IpoPromotionTooltip(props: HubTooltipProps) {
  const t = useTranslation();
  return (
    <PromotionTooltip
      {...props}
      containerExtraPadding
      icon="IPO"
      title={t('investments.ipo.promotionTooltip.title')}
      description={t('investments.ipo.promotionTooltip.description')}
      linkText={t('investments.ipo.promotionTooltip.learnMore')}
    />
  );
}
