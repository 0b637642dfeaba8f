import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';

export function StockUnavailableTooltip(frame: { isVisible: boolean; marginBottom?: number }) {
  const t = useTranslation();
  return (
    <InvestmentsInsightBox
      {...frame}
      title={t('investments.postOnboardHint.stockUnavailable.title')}
      description={t('investments.postOnboardHint.stockUnavailable.description')}
      primaryBtn={{
        label: t('investments.postOnboardHint.stockUnavailable.cta'),
        onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsProfileHub),
      }}
    />
  );
}
