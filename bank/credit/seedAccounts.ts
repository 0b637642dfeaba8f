import { book } from '../activities/activities.ts';
import { BankAccounts } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { daysAgo } from '../frame/seeding.ts';
import { countFpsUsage, openCreditAccount } from './creditAccounts.ts';

const CREDIT_LIMITS: Partial<Record<CastName, string>> = {
  ada: '50000',
  carmen: '200000',
  daniel: '300000',
  emily: '60000',
  frankie: '20000',
  grace: '40000',
};

function seedSpending(bank: Bank, customerId: string, from: string) {
  const debit = { customerId, movement: 'DEBIT' } as const;
  daysAgo(bank, 25, () =>
    book(
      bank,
      { from, to: BankAccounts.merchants, unit: 'HKD', amount: '11000' },
      {
        ...debit,
        __typename: 'ActivityMerchantCardTransaction',
        category: 'Shopping',
        merchant: 'Teak Lane Furniture',
      },
    ),
  );
  book(
    bank,
    { from, to: BankAccounts.otherBanks, unit: 'HKD', amount: '1000' },
    {
      ...debit,
      __typename: 'ActivityFpsPaymentTransaction',
      category: 'PeerTransfer',
      counterPartyName: 'Yip Sau Lan',
    },
  );
}

export function seedAccounts(bank: Bank): void {
  bank.state.creditAccounts = [];
  for (const [name, { id }] of Object.entries(CAST)) {
    const [, limit] = Object.entries(CREDIT_LIMITS).find(([holder]) => holder === name) ?? [];
    if (!limit) continue;
    const account = openCreditAccount(bank, id, limit);
    account.isFpsThresholdLocked = id === CAST.grace.id;
    if (id !== CAST.ada.id) continue;
    seedSpending(bank, id, account.id);
    countFpsUsage(account, bank.clock.now(), '1000');
  }
}
