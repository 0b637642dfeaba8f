/*
 * Shows the state of a policy as a coloured pill, folding the many server statuses into fewer
 * words for the customer.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, type PillType } from '#/designKit/pill/Pill';
import { isUpcomingPolicy } from '#/domain/insurance/insuranceConstants';
import type { PolicyStatus } from '#/domain/insurance/insuranceEnums';

/**
 * Each entry gives the end of a text key and the pill's colour type: IN_GRACE becomes "overdue",
 * shown as NEGATIVE. "satisfies" demands an entry for each status yet keeps the names literal, so
 * the compiler can check the assembled key.
 */
const PILLS = {
  PUBLISHED: ['inReview', 'PROGRESS'],
  PENDING_PAYMENT: ['inReview', 'PROGRESS'],
  PENDING_APPROVAL: ['inReview', 'PROGRESS'],
  IN_FORCE: ['active', 'POSITIVE'],
  PENDING_RENEWAL: ['active', 'POSITIVE'],
  IN_GRACE: ['overdue', 'NEGATIVE'],
  TO_LAPSE: ['overdue', 'NEGATIVE'],
  IN_FORCE_CANCELING: ['ending', 'PROGRESS'],
  TO_EXPIRE: ['ending', 'PROGRESS'],
  LAPSED: ['lapsed', 'FAILED'],
  CANCELED: ['cancelled', 'FAILED'],
  CANCELED_FROM_INCEPTION: ['cancelled', 'FAILED'],
  EXPIRED: ['expired', 'FAILED'],
  REJECTED: ['rejected', 'FAILED'],
  FAILED: ['failed', 'FAILED'],
} as const satisfies Record<PolicyStatus, readonly [string, PillType]>;

const UPCOMING = ['upcoming', 'FREQUENCY'] as const;

type Props = { policyStatus: PolicyStatus; coverageStartDate: string };

export function InsurancePolicyPill({ policyStatus, coverageStartDate }: Props) {
  const t = useTranslation();
  const today = useHongKongToday();
  // A status outside the table, such as one the app does not know yet, draws nothing;
  // destructuring its missing entry would throw.
  if (!Object.hasOwn(PILLS, policyStatus)) return null;
  // An upcoming policy shows "upcoming" in place of its own status.
  const isUpcoming = isUpcomingPolicy({ policyStatus, coverageStartDate }, today);
  const [name, type] = isUpcoming ? UPCOMING : PILLS[policyStatus];
  return <Pill type={type} text={t(`insurance.policyList.status.${name}`)} containerStyle={styles.pill} />;
}

const styles = StyleSheet.create({ pill: { alignSelf: 'center' } });
