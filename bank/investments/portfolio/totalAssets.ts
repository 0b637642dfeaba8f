import type { Decimal } from 'decimal.js';
import { type Account, AccountStatus, accountsOf, totalInHkd } from '../../accounts/accounts.ts';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { cashBalanceOf } from '../cash/cashAccount.ts';
import { portfolioWorthInHkd } from './holdingValues.ts';

/** Cash that open orders hold is still the customer's. */
export const investmentCashInHkd = (bank: Bank, account: Account): Decimal =>
  sum(account.currencies.map((currency) => cashBalanceOf(bank, account, currency).hkdEquivalent));

function worthOf(bank: Bank, account: Account): Decimal {
  if (account.kind !== 'investmentCash') return totalInHkd(bank, [account]);
  return investmentCashInHkd(bank, account).plus(portfolioWorthInHkd(bank, account.customerId));
}

/** What a customer owns, account by account. The investment account counts with its holdings. */
export const balancesInHkd = (bank: Bank, customerId: string) =>
  accountsOf(bank, customerId)
    .filter(({ status }) => status !== AccountStatus.Closed)
    .map((account) => ({ id: account.id, totalBalance: worthOf(bank, account) }));

export const totalAssetsOf = (bank: Bank, customerId: string): Decimal =>
  sum(balancesInHkd(bank, customerId).map(({ totalBalance }) => totalBalance));
