/*
 * Reads a list of policies in two ways: as independent flags, and as one state picked by rank.
 * Both rely on the same status tests, but the flags for review, rejection and failure need every
 * policy to match, while a state needs only one.
 */
import {
  FAILED_OR_REJECTED_STATUSES,
  filterActivePolicies,
  hasStatusIn,
  IN_REVIEW_STATUSES,
  type PolicyWithStatus,
} from '#/domain/insurance/insuranceConstants';
import { InsuranceCustomerState, PolicyStatus } from '#/domain/insurance/insuranceEnums';

/** Several of these may hold at once, or none. */
export function useCustomerStateForInsurance(policies: readonly PolicyWithStatus[]) {
  // Without the length check an empty list would pass, since every() is true for it, and a
  // customer with no policies would count as rejected.
  const areAll = (statuses: readonly PolicyStatus[]) => policies.length > 0 && policies.every(hasStatusIn(statuses));
  return {
    isOfferSkipped: policies.length === 0,
    isApplicationInReview: areAll(IN_REVIEW_STATUSES),
    coverageHasLapsed: policies.some(hasStatusIn([PolicyStatus.LAPSED])),
    hasCoverage: policies.some(filterActivePolicies),
    hasBeenRejectedOrFailed: areAll(FAILED_OR_REJECTED_STATUSES),
    isRejected: areAll([PolicyStatus.REJECTED]),
    isFailed: areAll([PolicyStatus.FAILED]),
  };
}

/** The strongest first. */
const STATE_RULES = [
  [InsuranceCustomerState.APPLICATION_IS_IN_REVIEW, hasStatusIn(IN_REVIEW_STATUSES)],
  [InsuranceCustomerState.HAS_COVERAGE, filterActivePolicies],
  [InsuranceCustomerState.POLICIES_HAVE_BEEN_CANCELED, hasStatusIn([PolicyStatus.CANCELED])],
  [InsuranceCustomerState.HAS_APPLICATION_FAILED, hasStatusIn([PolicyStatus.FAILED])],
  [InsuranceCustomerState.HAS_BEEN_REJECTED, hasStatusIn([PolicyStatus.REJECTED])],
] as const;

/** The one state that says most about the customer. */
export function getInsuranceCustomerState(policies: readonly PolicyWithStatus[]): InsuranceCustomerState {
  if (policies.length === 0) return InsuranceCustomerState.SKIPPED_OFFER;
  // The search goes through the rules first, so policy order has no effect: FAILED with CANCELED
  // gives the canceled state.
  return STATE_RULES.find(([, applies]) => policies.some(applies))?.[0] ?? InsuranceCustomerState.UNKNOWN;
}
