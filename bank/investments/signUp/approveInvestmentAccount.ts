import { openAccount } from '../../accounts/accounts.ts';
import type { Bank } from '../../frame/bank.ts';
import { findCashAccount } from '../cash/cashAccount.ts';
import type { InvestmentAccount } from './investmentAccounts.ts';

/** The account can trade from now on. */
export function approveInvestmentAccount(bank: Bank, account: InvestmentAccount): void {
  account.status = 'ACTIVE';
  if (!findCashAccount(bank, account.customerId))
    // Funds and virtual assets are bought in US dollars, too, whatever the stocks.
    openAccount(bank, account.customerId, ['HKD', 'USD'], { kind: 'investmentCash' });
  bank.publish(account.customerId, 'InvestmentAccountUpdatedEvent', {});
}
