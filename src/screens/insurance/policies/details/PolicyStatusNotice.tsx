/*
 * Picks the notice at the head of a policy's details from its status, or shows none.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { FailedPaymentNotificationInsuranceHub } from '../../hub/notices/FailedPaymentNotificationInsuranceHub';
import { type InsightKey, PolicyInsight } from '../../hub/notices/PolicyInsight';
import type { PolicyDetailsFragment } from '../policies.generated';

/**
 * Statuses left out, such as IN_FORCE, get no notice. Three waiting statuses share one message:
 * PENDING_PAYMENT gives "inReview", as does PENDING_APPROVAL.
 */
const INSIGHTS: Partial<Record<PolicyStatus, InsightKey>> = {
  PUBLISHED: 'inReview',
  PENDING_PAYMENT: 'inReview',
  PENDING_APPROVAL: 'inReview',
  IN_FORCE_CANCELING: 'ending',
  LAPSED: 'coverageHasLapsed',
  CANCELED: 'canceled',
  CANCELED_FROM_INCEPTION: 'refunded',
  REJECTED: 'rejected',
  FAILED: 'failed',
};

export function PolicyStatusNotice({ policy }: { policy: PolicyDetailsFragment }) {
  const dates = useDayjsi18n();
  // Grace is handled apart from the table because its notice needs the end of the grace period,
  // whereas the others are given the end of cover.
  if (policy.policyStatus === PolicyStatus.IN_GRACE) {
    return <FailedPaymentNotificationInsuranceHub graceEndDate={policy.graceEndDate} />;
  }
  const insight = INSIGHTS[policy.policyStatus];
  return insight ? <PolicyInsight insight={insight} date={formatStatementDate(policy.coverageEndDate, dates)} /> : null;
}
