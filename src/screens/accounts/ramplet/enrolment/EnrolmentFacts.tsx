/*
 * Lists an enrolment's bonus, first day and last day as rows of label and value.
 */
import '../texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { FactRows } from '#/components/cardPage/FactRows';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import { useFormatReward } from '../useFormatReward';

export function EnrolmentFacts({
  enrolment,
  isHidden,
}: {
  enrolment: CasaNewFundEnrolmentFragment;
  /**
   * Masks the bonus alone; the dates stay readable. When it is left out, the bonus is shown.
   */
  isHidden?: boolean;
}) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const formatReward = useFormatReward();
  return (
    <FactRows
      facts={[
        [t('accounts.newFunds.bonus'), isHidden ? HIDDEN_AMOUNT : formatReward(enrolment.rewardAmount, enrolment)],
        [t('accounts.newFunds.firstDay'), dates.getLocalisedFormat('dayMonthYear', enrolment.enrolledAt)],
        [t('accounts.newFunds.lastDay'), dates.getLocalisedFormat('dayMonthYear', enrolment.expiresAt)],
      ]}
    />
  );
}
