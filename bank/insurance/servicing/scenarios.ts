import type { Scenario } from '../../frame/domain.ts';
import type { InsuranceClaimStatus } from '../../frame/schema.generated.ts';
import { policiesOf } from '../policies.ts';
import { decideClaim } from './claims.ts';
import { tellOfNoClaimBonus } from './noClaimBonus.ts';

const group = 'Insurance';
const WITH_THE_INSURER: readonly InsuranceClaimStatus[] = ['SUBMITTED', 'UNDER_REVIEW'];

const decision = (name: string, verb: string, status: InsuranceClaimStatus): Scenario => ({
  name,
  group,
  description: `The insurer ${verb} the latest claim that it is working on.`,
  apply(bank, { id }) {
    const policyIds = policiesOf(bank, id).map((policy) => policy.id);
    const claim = bank.state.insuranceClaims.claims.findLast(
      (filed) => policyIds.includes(filed.policyId) && WITH_THE_INSURER.includes(filed.status),
    );
    if (claim) decideClaim(bank, claim, status);
  },
});

export const scenarios: readonly Scenario[] = [
  decision('claim-needs-info', 'asks for more about', 'ADDITIONAL_INFO_REQUIRED'),
  decision('claim-paid', 'pays, by cheque,', 'PAID'),
  decision('claim-declined', 'declines', 'CLOSED'),
  {
    name: 'no-claim-bonus',
    group,
    description: 'The insurer announces the bonus for a year without a claim.',
    apply: (bank, { id }) => tellOfNoClaimBonus(bank, id),
  },
];
