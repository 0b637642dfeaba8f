import { randomUUID } from 'node:crypto';
import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { daysAgo, seededSettlement } from '../frame/seeding.ts';
import { addDays, addMonths, endOfDay, firstOfMonth, startOfDay } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';
import { type Account, AccountStatus, type Goal, openAccount, openMainAccount } from './accounts.ts';
import { type Lifestyle, seedHistory } from './history.ts';
import { runSavingRule, type SavingRule } from './savingRules.ts';
import { fundFromOtherBank, payToOtherBank, receiveFromOtherBank } from './transfers.ts';

type Balances = [Currency, string][];

/** Long enough ago not to count as new funds, nor in the recent months' cash flow. */
const SETTLED_DAYS = 240;

const MODEST: Lifestyle = { months: 3, salary: '32000', rent: '14500', toFamily: '12000', interest: '41.20' };

function seedMainAccount(bank: Bank, name: CastName, hkd: string, foreign: Balances = [], lifestyle = MODEST) {
  const main = openMainAccount(bank, CAST[name].id, ['HKD', ...foreign.map(([code]) => code)]);
  seedHistory(bank, main, hkd, lifestyle);
  for (const [currency, amount] of foreign.filter(([, balance]) => balance !== '0')) {
    daysAgo(bank, SETTLED_DAYS, () => receiveFromOtherBank(bank, main, { amount, currency }));
  }
  return main;
}

function fund(bank: Bank, account: Account, balances: Balances) {
  for (const [currency, amount] of balances) {
    daysAgo(bank, SETTLED_DAYS, () => fundFromOtherBank(bank, account, currency, amount));
  }
  return account;
}

function seedGoal(bank: Bank, main: Account, goal: Goal, hkd?: string, status: AccountStatus = AccountStatus.Open) {
  const account = openAccount(bank, main.customerId, ['HKD'], { kind: 'goal', ...goal });
  account.status = status;
  return fund(bank, account, hkd ? [['HKD', hkd]] : []);
}

function seedMonthlyRule(bank: Bank, from: Account, to: Account, amount: string, startDate: string) {
  const rule: SavingRule = {
    id: randomUUID(),
    customerId: from.customerId,
    fromAccountId: from.id,
    toAccountId: to.id,
    amount,
    currency: 'HKD',
    frequency: 'MONTHLY',
    startDate,
    status: 'ACTIVE',
    runs: 0,
  };
  bank.state.savingRules.push(rule);
  return rule;
}

const inDays = (bank: Bank, days: number) => endOfDay(addDays(bank.clock.today(), days));

function seedAda(bank: Bank) {
  const main = seedMainAccount(
    bank,
    'ada',
    '186420.50',
    [
      ['USD', '12300'],
      ['CNY', '8000'],
      ['AUD', '1500'],
      ['JPY', '0'],
    ],
    { ...MODEST, months: 14, interest: '68.35', newFunds: '120000', pendingPurchase: '268' },
  );
  const locked = openAccount(bank, main.customerId, ['USD', 'HKD', 'CNY'], { kind: 'locked' });
  fund(bank, locked, [
    ['USD', '2000'],
    ['HKD', '30000'],
    ['CNY', '5000'],
  ]);

  const settlesAt = seededSettlement(bank);
  const trip = seedGoal(
    bank,
    main,
    {
      name: 'Japan trip',
      backgroundPattern: 'Woosh1',
      photo: 'goals/mountain.png',
      targetAmount: '30000',
      goalEndDate: inDays(bank, 96),
    },
    '18500',
  );
  const rainyDay = seedGoal(bank, main, { name: 'Rainy day', backgroundPattern: 'Ring1' }, '499.99');
  seedGoal(
    bank,
    main,
    { name: 'New laptop', backgroundPattern: 'Circle1', targetAmount: '15000', settlesAt },
    undefined,
    AccountStatus.Pending,
  );
  seedGoal(
    bank,
    main,
    {
      name: 'Concert tickets',
      backgroundPattern: 'Woosh2',
      targetAmount: '3000',
      goalEndDate: inDays(bank, -12),
      settlesAt,
    },
    '2400',
    AccountStatus.PendingClosure,
  );
  seedGoal(bank, main, { name: 'Bicycle', backgroundPattern: 'Ring2' }, undefined, AccountStatus.Closed);

  const thisMonth = firstOfMonth(bank.clock.today());
  seedMonthlyRule(bank, main, trip, '2000', addDays(bank.clock.today(), 9));
  seedMonthlyRule(bank, rainyDay, trip, '500', addMonths(thisMonth, 1));
  const failing = seedMonthlyRule(bank, rainyDay, main, '1000', thisMonth);
  bank.clock.at(startOfDay(thisMonth), () => runSavingRule(bank, failing));
}

function seedCarmen(bank: Bank) {
  const main = seedMainAccount(
    bank,
    'carmen',
    '2400000',
    [
      ['USD', '85000'],
      ['GBP', '12000'],
      ['EUR', '9400'],
      ['JPY', '1250000'],
      ['CNY', '60000'],
      ['AUD', '7200'],
      ['CAD', '3100'],
      ['SGD', '5400'],
    ],
    {
      months: 6,
      salary: '148000',
      rent: '62000',
      toFamily: '25000',
      interest: '1412.80',
      newFunds: '600000',
      cashbackRate: '0.04',
      hasUnlimitedCashback: true,
    },
  );
  const goals: [name: string, pattern: string, target: string, saved: string][] = [
    ['Flat down payment', 'Circle1', '3000000', '1250000'],
    ['School fees', 'Circle2', '400000', '310000'],
    ['Northern lights', 'Woosh1', '90000', '90000'],
    ['爸媽金婚紀念', 'Ring1', '120000', '46800'],
    ['Piano', 'Ring2', '80000', '5200'],
  ];
  for (const [index, [name, backgroundPattern, targetAmount, saved]] of goals.entries()) {
    const goalEndDate = inDays(bank, 700 - index * 150);
    seedGoal(bank, main, { name, backgroundPattern, targetAmount, goalEndDate }, saved);
  }
}

export function seed(bank: Bank): void {
  bank.state.accounts = [];
  bank.state.savingRules = [];
  bank.state.interestMonth = firstOfMonth(bank.clock.today());

  seedAda(bank);
  const ben = openMainAccount(bank, CAST.ben.id);
  daysAgo(bank, 7, () => receiveFromOtherBank(bank, ben, { amount: '25000' }));
  seedCarmen(bank);
  seedMainAccount(bank, 'daniel', '64210.80', [], { ...MODEST, cashbackRate: '0.01' });
  seedMainAccount(bank, 'emily', '41875.25');

  const frankie = openMainAccount(bank, CAST.frankie.id, ['HKD', 'USD']);
  daysAgo(bank, 200, () => receiveFromOtherBank(bank, frankie, { amount: '8000' }));
  daysAgo(bank, 45, () => payToOtherBank(bank, frankie, { amount: '8000' }));

  seedMainAccount(bank, 'grace', '97300', [['USD', '640']]);
  seedMainAccount(bank, 'henry', '52000', [['CNY', '36000']]);
}
