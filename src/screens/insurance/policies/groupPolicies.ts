import {
  FAILED_OR_REJECTED_STATUSES,
  hasStatusIn,
  isHeldPolicy,
  type PolicyWithStatus,
} from '#/domain/insurance/insuranceConstants';

const hasFailed = hasStatusIn(FAILED_OR_REJECTED_STATUSES);

export const groupPolicies = <Policy extends PolicyWithStatus>(policies: readonly Policy[]) => ({
  active: policies.filter(isHeldPolicy),
  past: policies.filter((policy) => !isHeldPolicy(policy) && !hasFailed(policy)),
  failed: policies.filter(hasFailed),
});
