import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';

type Props = { isVisible: boolean; marginBottom?: number };

const openProfileEditor = () =>
  NavigationService.navigateWithParams(Routes.InvestmentsProfileHub, { autoOpenProfileEditor: true });

export function IneligibleForAllInvestmentProductsTooltip(frame: Props) {
  const t = useTranslation();
  return (
    <InvestmentsInsightBox
      {...frame}
      title={t('investments.postOnboardHint.ineligibleForAllInvestmentProducts.title')}
      description={t('investments.postOnboardHint.ineligibleForAllInvestmentProducts.description')}
      primaryBtn={{
        label: t('investments.postOnboardHint.ineligibleForAllInvestmentProducts.cta'),
        onPress: openProfileEditor,
      }}
    />
  );
}
