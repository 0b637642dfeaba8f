import { book } from '../activities/activities.ts';
import { BankAccounts } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { daysAgo } from '../frame/seeding.ts';
import { addDays } from '../frame/time.ts';
import { DAYS_TO_PAY } from '../statements/periods.ts';
import { type CreditAccount, countFpsUsage, openCreditAccount } from './creditAccounts.ts';

const CREDIT_LIMITS: Partial<Record<CastName, string>> = {
  ada: '50000',
  carmen: '200000',
  daniel: '300000',
  emily: '60000',
  frankie: '20000',
  grace: '40000',
};

export function seedPurchase(bank: Bank, { id, customerId }: CreditAccount, amount: string, merchant: string): void {
  book(
    bank,
    { from: id, to: BankAccounts.merchants, unit: 'HKD', amount },
    { __typename: 'ActivityMerchantCardTransaction', customerId, movement: 'DEBIT', category: 'Shopping', merchant },
  );
}

function seedSpending(bank: Bank, account: CreditAccount) {
  const { id: from, customerId } = account;
  daysAgo(bank, 25, () => seedPurchase(bank, account, '11000', 'Teak Lane Furniture'));
  book(
    bank,
    { from, to: BankAccounts.otherBanks, unit: 'HKD', amount: '1000' },
    {
      customerId,
      movement: 'DEBIT',
      __typename: 'ActivityFpsPaymentTransaction',
      category: 'PeerTransfer',
      counterPartyName: 'Yip Sau Lan',
    },
  );
}

export function seedAccounts(bank: Bank): void {
  const dueInTenDays = addDays(bank.clock.today(), 10 - DAYS_TO_PAY);
  bank.state.creditCutOffDay = Math.min(27, Number(dueInTenDays.slice(8)));
  bank.state.creditBillingDay = bank.clock.today();
  bank.state.creditAccounts = [];
  for (const [name, { id }] of Object.entries(CAST)) {
    const [, limit] = Object.entries(CREDIT_LIMITS).find(([holder]) => holder === name) ?? [];
    if (!limit) continue;
    const account = openCreditAccount(bank, id, limit);
    account.isFpsThresholdLocked = id === CAST.grace.id;
    if (id !== CAST.ada.id) continue;
    seedSpending(bank, account);
    countFpsUsage(account, bank.clock.now(), '1000');
  }
}
