import { Decimal } from 'decimal.js';
import { findMainAccount } from '../accounts/accounts.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { book } from '../activities/activities.ts';
import { BankAccounts, balanceOf, canAfford } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { Scenario } from '../frame/domain.ts';
import { daysAgo } from '../frame/seeding.ts';
import { addDays } from '../frame/time.ts';
import { decideLoan } from '../loans/accounts/decisions.ts';
import { bookEarlyRepayment } from '../loans/accounts/earlyRepayment.ts';
import { isActive, isUndecided, loansOf } from '../loans/accounts/loans.ts';
import { dated, minimumOf } from './billing.ts';
import { closeCreditAccount, interestOnClosing } from './closure.ts';
import {
  announceCreditChange,
  type CreditAccount,
  findLiveCreditAccount,
  openCreditAccount,
  owedOn,
} from './creditAccounts.ts';
import { seedPurchase } from './seedAccounts.ts';

function scenario(name: string, description: string, change: (bank: Bank, account: CreditAccount) => void): Scenario {
  return {
    name,
    group: 'Credit',
    description,
    apply(bank, { id }) {
      change(bank, findLiveCreditAccount(bank, id) ?? openCreditAccount(bank, id, '20000'));
      announceCreditChange(bank, id);
    },
  };
}

function topUpTo(bank: Bank, { id, customerId }: CreditAccount, balance: number) {
  const amount = Decimal.sub(balance, balanceOf(bank, id, 'HKD'));
  if (amount.lte(0)) return;
  book(
    bank,
    { from: BankAccounts.otherBanks, to: id, unit: 'HKD', amount },
    { __typename: 'ActivityOtherTransaction', customerId, category: 'CreditPayment', movement: 'CREDIT' },
  );
}

const overdue = (days: number) =>
  scenario(`dpd-${days}`, `A minimum payment is ${days} days overdue.`, (bank, account) => {
    if (owedOn(bank, account).isZero()) daysAgo(bank, 60, () => seedPurchase(bank, account, '8000', 'Harbour Optical'));
    const missed = minimumOf(owedOn(bank, account), new Decimal(0));
    account.arrears = { ...dated(bank, missed), firstMissedDay: addDays(bank.clock.today(), -days) };
    account.currentDpd = days;
  });

export const creditScenarios = [
  overdue(9),
  overdue(14),
  scenario('credit-repaid', 'Nothing is owed on the credit line.', (bank, account) => topUpTo(bank, account, 0)),
  scenario('credit-overpaid', 'The credit line holds 500 of the customer’s own.', (bank, account) =>
    topUpTo(bank, account, 500),
  ),
  scenario('credit-slow-closure', 'Closing the credit line takes a minute.', (_, account) => {
    account.isSlowToClose = true;
  }),
  scenario('credit-closed', 'The credit line is repaid, with the loans on it, and closed.', (bank, account) => {
    for (const loan of loansOf(bank, account.customerId).filter(
      ({ creditAccountId }) => creditAccountId === account.id,
    )) {
      if (isUndecided(loan)) decideLoan(bank, loan, { outcome: 'REJECT', reason: 'CANCELLED' });
      if (isActive(loan)) bookEarlyRepayment(bank, loan, account.id);
    }
    topUpTo(bank, account, 0);
    const main = findMainAccount(bank, account.customerId);
    const interest = interestOnClosing(bank, account);
    if (main && !canAfford(bank, main.id, 'HKD', interest))
      receiveFromOtherBank(bank, main, { amount: interest.toFixed() });
    closeCreditAccount(bank, account);
  }),
  scenario('debt-relief', 'The credit line is in a debt relief plan.', (_, account) => {
    account.isDrp = true;
  }),
];
