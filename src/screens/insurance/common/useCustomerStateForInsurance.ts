import {
  FAILED_OR_REJECTED_STATUSES,
  filterActivePolicies,
  hasStatusIn,
  IN_REVIEW_STATUSES,
  type PolicyWithStatus,
} from './insuranceConstants';
import { PolicyStatus } from './insuranceEnums';

/** Several of these may hold at once, or none. */
export function useCustomerStateForInsurance(policies: readonly PolicyWithStatus[]) {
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
