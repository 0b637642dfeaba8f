/*
 * Tells a customer that no investment product is open to them, and offers a button to the profile
 * editor. The caller decides when it shows and how much gap follows; no dismiss handler is passed
 * to the box.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';
import { openProfileEditor } from '../../common/openProfileEditor';

type Props = { isVisible: boolean; marginBottom?: number };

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
