/*
 * Shows a yellow box saying that a planned payment is frozen, worded for a recurring or a one-off
 * payment.
 */
import '#/domain/payments/texts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';

export function FrozenRuleNote({ isRecurring }: { isRecurring: boolean }) {
  const t = useTranslation();
  // Becomes part of the text keys below, so both values need a matching isFrozen title and
  // description.
  const kind = isRecurring ? 'recurringPayment' : 'scheduledPayment';
  return (
    <InsightsBox
      isVisible
      type="yellow"
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      title={t(`payment.rules.details.${kind}.isFrozen.title`)}
      description={t(`payment.rules.details.${kind}.isFrozen.description`)}
    />
  );
}
