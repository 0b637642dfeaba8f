import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { InsuranceIneligibility } from '../frame/schema.generated.ts';
import { ageOn } from '../frame/time.ts';
import { isHeld, policiesOf, today } from './policies.ts';
import type { ProductId } from './productDetails.ts';

const MIN_AGE = 18;

export const HAZARDOUS_SECTORS = ['CONSTRUCTION', 'AGRICULTURE'] as const;

type Rules = { maxAge?: number; barredSectors?: readonly string[]; isOnePerCustomer?: boolean };

const RULES: Record<ProductId, Rules> = {
  PERSONAL_ACCIDENT: { maxAge: 65, barredSectors: HAZARDOUS_SECTORS, isOnePerCustomer: true },
  TRAVEL: {},
  // One for each home and day, which its underwriting sees to.
  HOME: {},
  LIFE: { maxAge: 60, isOnePerCustomer: true },
};

/** Why the customer cannot be the holder of a new policy of this product, or null. */
export function findIneligibility(bank: Bank, customer: Customer, productId: ProductId): InsuranceIneligibility | null {
  const { maxAge = Number.POSITIVE_INFINITY, barredSectors = [], isOnePerCustomer } = RULES[productId];
  const age = ageOn(customer.dateOfBirth, today(bank));

  if (isOnePerCustomer && policiesOf(bank, customer.id, productId).some(isHeld)) return 'ALREADY_COVERED';
  if (customer.idType !== 'HKID') return 'IDENTITY_DOCUMENT';
  if (age < MIN_AGE || age > maxAge) return 'AGE';
  return barredSectors.includes(customer.occupation?.sector ?? '') ? 'OCCUPATION' : null;
}
