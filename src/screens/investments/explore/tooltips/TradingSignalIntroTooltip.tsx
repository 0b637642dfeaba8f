/*
 * Fills PromotionTooltip with the icon and translated words for trading signals. It sets no extra
 * container padding itself, so that stays as the incoming props have it.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { HubTooltipProps } from '../../hub/InvestmentsHubContext';
import { PromotionTooltip } from './PromotionTooltip';

export function TradingSignalIntroTooltip(props: HubTooltipProps) {
  const t = useTranslation();
  return (
    <PromotionTooltip
      {...props}
      icon="investments"
      title={t('investments.stockTradingSignals.tooltip.title')}
      description={t('investments.stockTradingSignals.tooltip.description')}
      linkText={t('investments.stockTradingSignals.tooltip.learnMore')}
    />
  );
}
