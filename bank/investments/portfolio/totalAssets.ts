import type { Decimal } from 'decimal.js';
import { type Account, AccountStatus, accountsOf, totalInHkd } from '../../accounts/accounts.ts';
import { BankAccounts, balanceOf, heldOn, sum } from '../../activities/ledger.ts';
import { ownMoneyOnCredit } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import { worthInHkd } from '../../fx/market.ts';
import { cashBalanceOf } from '../cash/cashAccount.ts';
import { portfolioWorthInHkd } from './holdingValues.ts';

/** Cash that open orders hold is still the customer's. */
export const investmentCashInHkd = (bank: Bank, account: Account): Decimal =>
  sum(account.currencies.map((currency) => cashBalanceOf(bank, account, currency).hkdEquivalent));

/** What an order for the market has set aside on a deposit account counts too. */
const moneyInHkd = (bank: Bank, { id, currencies }: Account): Decimal =>
  sum(
    currencies.map((currency) => {
      const ordered = heldOn(bank, id, currency, BankAccounts.markets);
      return worthInHkd(bank, balanceOf(bank, id, currency).plus(ordered), currency);
    }),
  );

/** Only what such orders have set aside. */
export const orderedFromDeposits = (bank: Bank, customerId: string): Decimal =>
  sum(
    accountsOf(bank, customerId)
      .filter(({ kind }) => kind !== 'investmentCash')
      .map((account) => moneyInHkd(bank, account).minus(totalInHkd(bank, [account]))),
  );

function worthOf(bank: Bank, account: Account): Decimal {
  if (account.kind !== 'investmentCash') return moneyInHkd(bank, account);
  return investmentCashInHkd(bank, account).plus(portfolioWorthInHkd(bank, account.customerId));
}

/** What a customer owns, account by account. The investment account counts with its holdings. */
export const balancesInHkd = (bank: Bank, customerId: string) =>
  accountsOf(bank, customerId)
    .filter(({ status }) => status !== AccountStatus.Closed)
    .map((account) => ({ id: account.id, totalBalance: worthOf(bank, account) }));

export const totalAssetsOf = (bank: Bank, customerId: string): Decimal =>
  sum(balancesInHkd(bank, customerId).map(({ totalBalance }) => totalBalance)).plus(ownMoneyOnCredit(bank, customerId));
