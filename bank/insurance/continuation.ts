import type { Bank } from '../frame/bank.ts';
import { addDays } from '../frame/time.ts';
import { isActive, type Policy, policiesOf } from './policies.ts';
import { homeOf } from './productDetails.ts';
import { documentOf } from './travel/travellers.ts';

/** Another plan will do, but not a smaller region. */
function coversTheSame(next: Policy, policy: Policy): boolean {
  if (next.productId === 'HOME' && policy.productId === 'HOME') {
    return homeOf(next.details.insuredAddress) === homeOf(policy.details.insuredAddress);
  }
  if (next.productId !== 'TRAVEL' || policy.productId !== 'TRAVEL') return false;
  const travellers = new Set(next.details.insuredPersons.map(documentOf));
  return (
    next.frequency === policy.frequency &&
    (next.details.region === 'WORLDWIDE' || policy.details.region === 'ASIA') &&
    policy.details.insuredPersons.every((person) => travellers.has(documentOf(person)))
  );
}

/** Whether the holder has already bought the policy that takes over on the day after this one. */
export function isContinued(bank: Bank, policy: Policy): boolean {
  const nextDay = addDays(policy.endDay, 1);
  return policiesOf(bank, policy.customerId).some(
    (next) =>
      next !== policy &&
      isActive(next) &&
      next.startDay <= nextDay &&
      nextDay <= next.endDay &&
      coversTheSame(next, policy),
  );
}
