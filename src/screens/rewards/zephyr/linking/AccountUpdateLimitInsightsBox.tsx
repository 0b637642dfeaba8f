import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';

type Props = { remainingMembershipChanges?: number | null; changeCounterResetsAt?: string | null };

/** How often the linked membership can still be changed. */
export function AccountUpdateLimitInsightsBox({ remainingMembershipChanges, changeCounterResetsAt }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const isKnown = typeof remainingMembershipChanges === 'number';
  const resetDate = changeCounterResetsAt ? dates.getLocalisedFormat('dayMonthYear', changeCounterResetsAt) : '';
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
