import { fullNameOf } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { addDays } from '../../frame/time.ts';
import { fileClaim, moveClaim } from './claims.ts';

/** Ada's, one in each status, the oldest first. Her home policy has none. */
const CLAIMS = [
  ['TR-1893-2650', 197, '1250', 'PAID', 'My flight from Osaka was nine hours late.'],
  ['PA-2204-8831', 120, '380', 'CLOSED', 'Massage for a stiff neck.'],
  ['TR-3310-4172', 80, '640', 'UNKNOWN', 'My suitcase came back without a wheel.'],
  ['TR-3310-4172', 34, '4200', 'ADDITIONAL_INFO_REQUIRED', 'My camera was stolen in Lisbon.'],
  ['PA-2204-8831', 21, '2860', 'UNDER_REVIEW', 'I sprained my ankle on a hike.'],
  ['PA-2204-8831', 3, '750', 'SUBMITTED', 'Stitches for a cut in the kitchen.'],
] as const;

export function seed(bank: Bank): void {
  bank.state.insuranceClaims = { claims: [], visits: [] };
  bank.state.cancellationReasons = {};

  for (const [policyId, daysAgo, amount, status, statement] of CLAIMS) {
    const policy = bank.state.insurance.policies.find(({ id }) => id === policyId);
    if (!policy) continue;
    const claim = fileClaim(bank, {
      policyId,
      amount,
      dateOfLoss: addDays(bank.clock.today(), -daysAgo),
      insuredPersonName: fullNameOf(bank, policy.customerId),
      statements: [statement],
    });
    if (status !== 'SUBMITTED') moveClaim(bank, claim, status);
  }
}
