import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBoxView } from '#/designKit/insightsBox/InsightsBoxView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function InsuranceClaimsInsightsBox() {
  const t = useTranslation();
  return (
    <InsightsBoxView isVisible hasPointer={false} type="yellow" borderRadius={Spacings.M}>
      <Text type="Label1MediumBlack">{t('insurance.insightsBox.claims.actionRequired.title')}</Text>
      <Text type="Label2LightBlack">{t('insurance.insightsBox.claims.actionRequired.description')}</Text>
    </InsightsBoxView>
  );
}
