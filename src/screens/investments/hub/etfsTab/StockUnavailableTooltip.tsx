import './texts';
import { View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';

export function StockUnavailableTooltip({ isVisible, marginBottom }: { isVisible: boolean; marginBottom?: number }) {
  const t = useTranslation();
  return (
    <>
      <InvestmentsInsightBox
        isVisible={isVisible}
        type="blue"
        hasPointer={false}
        title={t('investments.postOnboardHint.stockUnavailable.title')}
        description={t('investments.postOnboardHint.stockUnavailable.description')}
        primaryBtn={{
          label: t('investments.postOnboardHint.stockUnavailable.cta'),
          onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsProfileHub),
        }}
      />
      {isVisible && marginBottom ? <View style={{ height: marginBottom }} /> : null}
    </>
  );
}
