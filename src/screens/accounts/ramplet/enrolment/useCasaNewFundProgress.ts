/*
 * Pairs active and completed enrolments with a short progress text, in the reverse of the order
 * they arrive in. The label hook returns a function, so its own hooks run once while the function
 * serves a whole list.
 */
import { useNow } from '#/components/dates/useNow';
import '../texts';
import { CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import {
  CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  CASA_NEW_FUND_CAMPAIGN_COMPLETED_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/domain/deposits/newFunds/useCasaNewFundCampaignEnrolments';
import { getEnrolmentDays } from './getEnrolmentDays';

export function useCasaNewFundEnrolmentProgressLabel() {
  const t = useTranslation();
  const now = useNow();
  return (enrolment: CasaNewFundEnrolmentFragment) => {
    if (enrolment.status === CasaNewFundEnrolmentStatus.Completed) return t('accounts.newFunds.progress.finished');
    if (enrolment.status === CasaNewFundEnrolmentStatus.Pending) return t('accounts.newFunds.progress.pending');
    // The last phase's cumulative count is the whole length; without phases it is 0, which also
    // holds the day at 0.
    const days = enrolment.phases.at(-1)?.cumulativeDayDuration ?? 0;
    // Two days fully spent means day 3, hence the added 1. The cap keeps a 30-day enrolment at day
    // 30 once all its days are spent.
    const day = Math.min(days, (getEnrolmentDays(enrolment, now)?.daysSpent ?? 0) + 1);
    return t('accounts.newFunds.progress.day', { day, days });
  };
}

export function useCasaNewFundProgress() {
  const labelOf = useCasaNewFundEnrolmentProgressLabel();
  const {
    enrolments = [],
    isLoading,
    hasError,
    refetch,
  } = useCasaNewFundCampaignEnrolments({
    statuses: [
      ...CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
      ...CASA_NEW_FUND_CAMPAIGN_COMPLETED_ENROLMENT_STATUSES,
    ],
  });
  // Reverses the new array that map made, so the hook's own list keeps its order.
  const casaNewFundProgress = enrolments.map((enrolment) => ({ enrolment, label: labelOf(enrolment) })).reverse();
  return { casaNewFundProgress, loading: isLoading, error: hasError, refetch };
}
