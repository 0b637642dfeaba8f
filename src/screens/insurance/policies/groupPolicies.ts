import {
  ENDED_STATUSES,
  FAILED_OR_REJECTED_STATUSES,
  hasStatusIn,
  type PolicyWithStatus,
} from '#/domain/insurance/insuranceConstants';

const hasFailed = hasStatusIn(FAILED_OR_REJECTED_STATUSES);
const hasEnded = hasStatusIn(ENDED_STATUSES);

/** Only what is known to have ended is past: a status may be newer than the app. */
export const groupPolicies = <Policy extends PolicyWithStatus>(policies: readonly Policy[]) => ({
  active: policies.filter((policy) => !hasEnded(policy) && !hasFailed(policy)),
  past: policies.filter(hasEnded),
  failed: policies.filter(hasFailed),
});
