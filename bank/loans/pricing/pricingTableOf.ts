import type { Decimal } from 'decimal.js';
import { priceLoan } from './priceLoan.ts';
import { type LoanKind, TARIFFS } from './tariffs.ts';

export const pricingTableOf = (kind: LoanKind, amount: Decimal) => ({
  amount,
  pricings: TARIFFS[kind].tenors.map((tenor) => priceLoan(kind, amount, tenor)),
});
