import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { InsuranceIneligibility } from '../frame/schema.generated.ts';
import { addDays, ageOn } from '../frame/time.ts';
import { isHeld, type Policy, type PolicyTerms, policiesOf } from './policies.ts';
import type { ProductId } from './productDetails.ts';
import { mayRenewAfter } from './travel/travellers.ts';

const MIN_AGE = 18;
export const MAX_ACCIDENT_AGE = 65;

export const HAZARDOUS_SECTORS = ['CONSTRUCTION', 'AGRICULTURE'] as const;

type Rules = { maxAge?: number; barredSectors?: readonly string[]; isOnePerCustomer?: boolean };

const RULES: Record<ProductId, Rules> = {
  PERSONAL_ACCIDENT: { maxAge: MAX_ACCIDENT_AGE, barredSectors: HAZARDOUS_SECTORS, isOnePerCustomer: true },
  TRAVEL: {},
  // One for each home and day, which its underwriting sees to.
  HOME: {},
  LIFE: { maxAge: 60, isOnePerCustomer: true },
};

/** Why the insurer would not take this person for a policy that begins on a day, whatever else they hold. */
function findBar(customer: Customer, productId: ProductId, day: string): InsuranceIneligibility | null {
  const { maxAge = Number.POSITIVE_INFINITY, barredSectors = [] } = RULES[productId];
  const age = ageOn(customer.dateOfBirth, day);
  if (customer.idType !== 'HKID') return 'IDENTITY_DOCUMENT';
  if (age < MIN_AGE || age > maxAge) return 'AGE';
  return barredSectors.includes(customer.occupation?.sector ?? '') ? 'OCCUPATION' : null;
}

/** Why the customer cannot be the holder of a new policy of this product, or null. */
export function findIneligibility(bank: Bank, customer: Customer, productId: ProductId): InsuranceIneligibility | null {
  const isCovered = RULES[productId].isOnePerCustomer && policiesOf(bank, customer.id, productId).some(isHeld);
  return isCovered ? 'ALREADY_COVERED' : findBar(customer, productId, bank.clock.today());
}

/** Whom to offer the product. */
export const canTakeOut = (productId: ProductId) => (bank: Bank, customer: Customer) =>
  findIneligibility(bank, customer, productId) === null;

/** Cover ends with the term in which its holder, or a traveller, gets too old for the next one. */
export const mayRenew = (holder: Customer | undefined, terms: PolicyTerms): boolean =>
  mayRenewAfter(terms) &&
  (!holder || ageOn(holder.dateOfBirth, addDays(terms.endDay, 1)) <= (RULES[terms.productId].maxAge ?? Infinity));

/** Whether the holder, if they are still a customer, can follow a policy that ends with another one like it. */
export function mayApplyAfter(bank: Bank, policy: Policy): boolean {
  const holder = bank.state.customers[policy.customerId];
  return (
    holder !== undefined &&
    holder.extendedStatus !== 'CLOSED' &&
    !findBar(holder, policy.productId, addDays(policy.endDay, 1))
  );
}
