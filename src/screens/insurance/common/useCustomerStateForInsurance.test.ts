/*
 * Checks both readings of a customer's policies against one table: the single state, and the flags
 * that hold beside it.
 */
import { renderHook } from '@testing-library/react-native';
import type { InsuranceCustomerState, PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { getInsuranceCustomerState, useCustomerStateForInsurance } from './useCustomerStateForInsurance';

// The second row shows how the two can differ: one policy in review decides the state, while
// isApplicationInReview stays false because the other is in force.
test.each<[(PolicyStatus | null)[], InsuranceCustomerState, string[]]>([
  [[], 'SKIPPED_OFFER', ['isOfferSkipped']],
  [['IN_FORCE', 'PENDING_APPROVAL'], 'APPLICATION_IS_IN_REVIEW', ['hasCoverage']],
  [[null, 'CANCELED', 'IN_GRACE'], 'HAS_COVERAGE', ['hasCoverage']],
  [['FAILED', 'CANCELED'], 'POLICIES_HAVE_BEEN_CANCELED', []],
  [['REJECTED', 'FAILED'], 'HAS_APPLICATION_FAILED', ['hasBeenRejectedOrFailed']],
  [['REJECTED'], 'HAS_BEEN_REJECTED', ['hasBeenRejectedOrFailed', 'isRejected']],
  [[null, 'LAPSED'], 'UNKNOWN', ['coverageHasLapsed']],
])('policies %j give %s', async (statuses, state, flags) => {
  const policies = statuses.map((policyStatus) => policyStatus && { policyStatus });
  const { result } = await renderHook(() => useCustomerStateForInsurance(policies));
  expect(getInsuranceCustomerState(policies)).toBe(state);
  // Flag names come out in the order in which the hook returns them, so the expected lists must
  // keep that order.
  expect(Object.entries(result.current).flatMap(([flag, holds]) => (holds ? flag : []))).toEqual(flags);
});
