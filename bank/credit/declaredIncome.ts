import type { Decimal } from 'decimal.js';
import { requirementOf } from '../customer/answers/parseOccupation.ts';
import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { worthInHkd } from '../fx/market.ts';
import { isCurrency } from '../fx/rates.ts';

/** A month. Students need none. */
export const LEAST_INCOME = 8_000;

/** A month. Of a higher income, the bank wants to see proof. */
export const MOST_WITHOUT_PROOF = 80_000;

/** In HKD, whatever the currency that it was declared in. None for those whom the bank does not ask, such as students. */
export function declaredIncomeOf(bank: Bank, customer: Customer | undefined): Decimal | undefined {
  const { avgMonthlyIncome, avgMonthlyIncomeCurrency = 'HKD' } = customer?.occupation ?? {};
  return avgMonthlyIncome && isCurrency(avgMonthlyIncomeCurrency)
    ? worthInHkd(bank, avgMonthlyIncome, avgMonthlyIncomeCurrency)
    : undefined;
}

/** An income of nothing is none, and no low one: the bank asks for documents instead of refusing. */
export const namedIncome = (income: Decimal | undefined): string | undefined =>
  income?.isZero() ? undefined : income?.toFixed();

/** What is declared for one product holds for the next. Whom the bank doesn't ask for an income keeps none. */
export function declareIncome({ occupation, idIssuingCountry }: Customer, income: Decimal): void {
  if (!occupation || income.isZero()) return;
  const asked = requirementOf(occupation.status, idIssuingCountry)?.fieldsRequired;
  if (!asked?.includes('AVG_MONTHLY_INCOME')) return;
  Object.assign(occupation, { avgMonthlyIncome: income.toFixed(), avgMonthlyIncomeCurrency: 'HKD' });
}
