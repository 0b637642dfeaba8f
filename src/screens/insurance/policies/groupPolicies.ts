import {
  ACTIVE_POLICY_STATUSES,
  FAILED_OR_REJECTED_STATUSES,
  hasStatusIn,
  IN_REVIEW_STATUSES,
  type PolicyWithStatus,
} from '../common/insuranceConstants';

const isCurrent = hasStatusIn([...ACTIVE_POLICY_STATUSES, ...IN_REVIEW_STATUSES]);
const hasFailed = hasStatusIn(FAILED_OR_REJECTED_STATUSES);

export const groupPolicies = <Policy extends PolicyWithStatus>(policies: readonly Policy[]) => ({
  active: policies.filter(isCurrent),
  past: policies.filter((policy) => !isCurrent(policy) && !hasFailed(policy)),
  failed: policies.filter(hasFailed),
});
