import '../investmentErrorTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../common/InvestmentsInsightBox';

export function NoAccountNotice() {
  const t = useTranslation();
  return (
    <InvestmentsInsightBox
      isVisible
      title={t('investments.errors.ERR_IAMS_140.title')}
      description={t('investments.errors.ERR_IAMS_140.description')}
    />
  );
}
