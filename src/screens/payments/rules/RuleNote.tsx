import '#/domain/payments/texts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';

type Props = {
  /** "isHeld" when the payee's number or e-mail address has passed to somebody else. */
  reason: 'isHeld' | 'recurringPayment.isFrozen' | 'scheduledPayment.isFrozen';
};

/** Why a rule pays nothing, or cannot be changed, for now. */
export function RuleNote({ reason }: Props) {
  const t = useTranslation();
  return (
    <InsightsBox
      isVisible
      type="yellow"
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      title={t(`payment.rules.details.${reason}.title`)}
      description={t(`payment.rules.details.${reason}.description`)}
    />
  );
}
