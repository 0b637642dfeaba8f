import { Decimal } from 'decimal.js';
import { recordsOf } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import { customerFlags } from '../../base/flags.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { type Currency, toHkd } from '../../fx/rates.ts';
import type { LimitUse } from '../limits/limits.ts';
import { maskedNameOf } from '../payees/maskedNames.ts';
import { refusal } from '../refusal.ts';

/** The additional limit comes on top of the basic one. */
export const SAME_NAME_LIMITS = { basic: '50000', additional: '450000' };

declare module '../../frame/domain.ts' {
  interface BankState {
    /** What each restricted customer has unlocked. */
    sameNameLimits: Record<string, { basic: boolean; additional: boolean }>;
  }
}

type Money = { amount: Decimal.Value; currency: Currency };

/** What a restricted customer has unlocked. The limit holds only while they have the page on which to unlock it. */
export const unlockedBy = (bank: Bank, customerId: string) =>
  customerFlags(bank, customerId).mcv_same_name_transfer_limit ? bank.state.sameNameLimits[customerId] : undefined;

function check(bank: Bank, customerId: string, amountsInHkd: () => Decimal.Value[]) {
  const unlocked = unlockedBy(bank, customerId);
  if (!unlocked) return;
  const limit = Decimal.add(
    unlocked.basic ? SAME_NAME_LIMITS.basic : 0,
    unlocked.additional ? SAME_NAME_LIMITS.additional : 0,
  );
  if (sum(amountsInHkd()).gt(limit)) throw refusal('SameNameLimitExceeded');
}

const wordsOf = (name: string) =>
  name
    .toUpperCase()
    .match(/[\p{L}*]+/gu)
    ?.sort()
    .join(' ');

/** In any order, and also as a payer sees it who has only a phone number. */
export function isOwnName({ state }: Bank, customerId: string, name: string): boolean {
  const customer = state.customers[customerId];
  if (!customer) return false;
  const ownNames = [`${customer.firstName} ${customer.lastName}`, customer.chineseName, maskedNameOf(customer)];
  return ownNames.some((own) => own && wordsOf(own) === wordsOf(name));
}

/** On another day, an amount has the whole limit to itself. */
export function checkSameNameOutward(bank: Bank, use: Omit<LimitUse, 'id'>, day = bank.clock.today()): void {
  const { customerId, amountInHkd } = use;
  if (!use.isToOwnName) return;
  const others = () => bank.state.limits.uses.filter((each) => each.customerId === customerId && each.day === day);
  check(bank, customerId, () => [
    amountInHkd,
    ...others().flatMap((each) => (each.isToOwnName ? [each.amountInHkd] : [])),
  ]);
}

export function checkSameNameInward(bank: Bank, customerId: string, money: Money, day = bank.clock.today()): void {
  check(bank, customerId, () => [
    toHkd(money.amount, money.currency),
    ...recordsOf(bank, customerId).flatMap((activity) =>
      activity.__typename === 'ActivityFpsPaymentTransaction' &&
      activity.movement === 'CREDIT' &&
      activity.status !== 'FAILED' &&
      (activity.currencyCode === 'HKD' || activity.currencyCode === 'CNY') &&
      dayOf(activity.timestamp) === day &&
      isOwnName(bank, customerId, activity.counterPartyName)
        ? [toHkd(activity.amount, activity.currencyCode)]
        : [],
    ),
  ]);
}
