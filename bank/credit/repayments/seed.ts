import { randomUUID } from 'node:crypto';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { receiveFromOtherBank } from '../../accounts/transfers.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { addDays } from '../../frame/time.ts';
import { nextDueDay } from '../billing.ts';
import { type CreditAccount, ownCreditAccount } from '../creditAccounts.ts';
import { seedPurchase } from '../seedAccounts.ts';
import { type RepaymentRule, type RepaymentTerms, runTimeOn } from './rules.ts';
import { runRule } from './runs.ts';

function seedRule(bank: Bank, { id, customerId }: CreditAccount, day: string, terms: Partial<RepaymentTerms>) {
  const rule: RepaymentRule = {
    id: randomUUID(),
    customerId,
    toAccount: id,
    fromAccount: mainAccountOf(bank, customerId).id,
    createdAt: bank.clock.now().toISOString(),
    amountType: 'CUSTOM_AMOUNT',
    amount: '0',
    frequency: 'ONCE',
    startDateType: 'SPECIFIC_DATE',
    startDate: runTimeOn(day),
    nextRunDate: runTimeOn(day),
    ...terms,
  };
  bank.state.repaymentRules.push(rule);
  return rule;
}

const ON_DUE_DATE = { frequency: 'MONTHLY', startDateType: 'PAYMENT_DUE_DATE' } as const;

function seedDaniel(bank: Bank) {
  const account = ownCreditAccount(bank, CAST.daniel.id);
  const today = bank.clock.today();
  const repayToday = (amount: string) =>
    runRule(bank, account, seedRule(bank, account, bank.clock.today(), { amount }));

  daysAgo(bank, 28, () => seedPurchase(bank, account, '6400', 'Peak Trail Outfitters'));
  daysAgo(bank, 8, () => {
    receiveFromOtherBank(bank, mainAccountOf(bank, CAST.daniel.id), { amount: '1500' });
    repayToday('1500');
  });
  daysAgo(bank, 1, () => repayToday('250000'));
  seedRule(bank, account, addDays(today, 7), { amount: '800' });
  seedRule(bank, account, addDays(today, 14), { amount: '500', frequency: 'MONTHLY' });
  seedRule(bank, account, nextDueDay(bank, account), { ...ON_DUE_DATE, amountType: 'MINIMUM_AMOUNT_DUE' });
}

export function seedRules(bank: Bank): void {
  bank.state.repaymentRules = [];
  const minimum = { ...ON_DUE_DATE, amountType: 'MINIMUM_AMOUNT_DUE', amount: '110' } as const;
  const account = ownCreditAccount(bank, CAST.ada.id);
  seedRule(bank, account, nextDueDay(bank, account), minimum);
  seedDaniel(bank);
}
