import { Decimal } from 'decimal.js';
import type { CreditAccountOverview } from './creditAccountHooks';

type Limits = Pick<CreditAccountOverview, 'creditLimit'> & {
  balances: Pick<CreditAccountOverview['balances'], 'outstandingBalance' | 'loanOutstandingBalance'>;
};

/** What spending and loans leave of the limit. An account on hold has it, but it is not available. */
export const getUnusedCredit = ({ creditLimit, balances }: Limits): number =>
  Decimal.sub(creditLimit, balances.outstandingBalance.amount).minus(balances.loanOutstandingBalance.amount).toNumber();
