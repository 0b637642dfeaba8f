import '../texts';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';

type Props = { remainingMembershipChanges?: number | null; changeCounterResetsAt?: string | null };

/** How often the linked membership can still be changed. */
export function AccountUpdateLimitInsightsBox({ remainingMembershipChanges, changeCounterResetsAt }: Props) {
  const t = useTranslation();
  const isKnown = typeof remainingMembershipChanges === 'number';
  const resetDate = changeCounterResetsAt ? toHongKongDay(changeCounterResetsAt) : '';
  const description =
    isKnown && remainingMembershipChanges > 0
      ? t('cards.zephyr.editAccount.insight.updateLimit.enabled', {
          remainingChanges: String(remainingMembershipChanges),
          resetDate,
        })
      : t('cards.zephyr.editAccount.insight.updateLimit.disabled', { resetDate });
  return (
    <InsightsBox
      isVisible={isKnown}
      hasPointer={false}
      borderRadius={Theme.borderRadius.l}
      description={isKnown ? description : ''}
    />
  );
}
