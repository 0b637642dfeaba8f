import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';

/** The payee's number or e-mail address has passed to somebody else. */
export function HeldRuleNote() {
  const t = useTranslation();
  return (
    <InsightsBox
      isVisible
      type="yellow"
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      title={t('payment.rules.details.isHeld.title')}
      description={t('payment.rules.details.isHeld.description')}
    />
  );
}
