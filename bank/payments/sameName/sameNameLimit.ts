import { Decimal } from 'decimal.js';
import { recordsOf } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import { customerFlags } from '../../base/flags.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { type Currency, toHkd } from '../../fx/rates.ts';
import type { Recipient } from '../payees/directory.ts';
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
type Outward = Money & { customerId: string; recipient: Pick<Recipient, 'name' | 'customerId'> };

/** What a restricted customer has unlocked. The limit holds only while they have the page on which to unlock it. */
export const unlockedBy = (bank: Bank, customerId: string) =>
  customerFlags(bank, customerId).mcv_same_name_transfer_limit ? bank.state.sameNameLimits[customerId] : undefined;

function check(bank: Bank, customerId: string, transfersOfToday: () => Money[]) {
  const unlocked = unlockedBy(bank, customerId);
  if (!unlocked) return;
  const limit = Decimal.add(
    unlocked.basic ? SAME_NAME_LIMITS.basic : 0,
    unlocked.additional ? SAME_NAME_LIMITS.additional : 0,
  );
  const total = sum(transfersOfToday().map(({ amount, currency }) => toHkd(new Decimal(amount), currency)));
  if (total.gt(limit)) throw refusal('SameNameLimitExceeded');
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

const isToday = (bank: Bank, instant: string) => dayOf(instant) === bank.clock.today();

export function checkSameNameOutward(bank: Bank, order: Outward): void {
  const counts = ({ customerId, recipient }: Outward) =>
    customerId === order.customerId && !recipient.customerId && isOwnName(bank, customerId, recipient.name);
  if (!counts(order)) return;
  check(bank, order.customerId, () => [
    order,
    ...bank.state.payments
      .filter((payment) => payment.state !== 'REJECTED' && isToday(bank, payment.createdAt) && counts(payment.order))
      .map((payment) => payment.order),
  ]);
}

export function checkSameNameInward(bank: Bank, customerId: string, money: Money): void {
  check(bank, customerId, () => [
    money,
    ...recordsOf(bank, customerId).flatMap((activity) =>
      activity.__typename === 'ActivityFpsPaymentTransaction' &&
      activity.movement === 'CREDIT' &&
      activity.status !== 'FAILED' &&
      (activity.currencyCode === 'HKD' || activity.currencyCode === 'CNY') &&
      isToday(bank, activity.timestamp) &&
      isOwnName(bank, customerId, activity.counterPartyName)
        ? { amount: activity.amount, currency: activity.currencyCode }
        : [],
    ),
  ]);
}
