import { openAccount } from '../../accounts/accounts.ts';
import type { Bank } from '../../frame/bank.ts';
import { findCashAccount } from '../cash/cashAccount.ts';
import type { InvestmentAccount } from './investmentAccounts.ts';

/** The account can trade from now on. */
export function approveInvestmentAccount(bank: Bank, account: InvestmentAccount): void {
  account.status = 'ACTIVE';
  if (!findCashAccount(bank, account.customerId))
    openAccount(bank, account.customerId, account.usTrading ? ['HKD', 'USD'] : ['HKD'], { kind: 'investmentCash' });
  bank.publish(account.customerId, 'InvestmentAccountUpdatedEvent', {});
}
