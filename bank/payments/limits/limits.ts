import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { refusal } from '../refusal.ts';

export const MAX_LIMITS = {
  localTransfer: '1000000',
  /** Counts within `localTransfer`. */
  nonRegisteredPayee: '200000',
  overseasTransfer: '500000',
  atm: '20000',
  atmOverseas: '20000',
  posEcomDebit: '100000',
  posEcomDebitNonRecurringCardNotPresent: '100000',
};

export type LimitCategory = keyof typeof MAX_LIMITS;
export type Limits = Record<LimitCategory, string>;

/** Nothing can be transferred until the customer has chosen a limit. */
const FIRST_LIMITS: Limits = {
  localTransfer: '0',
  nonRegisteredPayee: '0',
  overseasTransfer: '0',
  atm: '10000',
  atmOverseas: '0',
  posEcomDebit: '20000',
  posEcomDebitNonRecurringCardNotPresent: '10000',
};

export interface LimitUse {
  /** Of the transaction, by which the use is given back. */
  readonly id: string;
  readonly customerId: string;
  readonly categories: readonly LimitCategory[];
  readonly amountInHkd: string;
  /** To an account of the customer's own at another bank, in Hong Kong or elsewhere. */
  readonly isToOwnName?: boolean;
}

/** A limit that stands in for the usual one on these days. */
interface LimitPeriod {
  readonly customerId: string;
  readonly category: LimitCategory;
  amount: string;
  readonly startDate: string;
  readonly endDate?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    limits: {
      byCustomer: Record<string, Partial<Limits>>;
      periods: LimitPeriod[];
      uses: (LimitUse & { day: string })[];
    };
  }
}

/** Those that run or are still to come. */
export function periodsOf(bank: Bank, customerId: string): LimitPeriod[] {
  const today = bank.clock.today();
  return bank.state.limits.periods.filter(
    (period) => period.customerId === customerId && (period.endDate ?? today) >= today,
  );
}

export const usualLimitsOf = (bank: Bank, customerId: string): Limits => ({
  ...FIRST_LIMITS,
  ...bank.state.limits.byCustomer[customerId],
});

/** What holds on a day, today or later. */
export function limitsOf(bank: Bank, customerId: string, day = bank.clock.today()): Limits {
  const limits = usualLimitsOf(bank, customerId);
  for (const { category, amount, startDate, endDate = day } of periodsOf(bank, customerId)) {
    if (startDate <= day && day <= endDate) limits[category] = amount;
  }
  return limits;
}

export function setLimits(bank: Bank, customerId: string, limits: Partial<Limits>): void {
  const { byCustomer } = bank.state.limits;
  byCustomer[customerId] = { ...byCustomer[customerId], ...limits };
}

/** Lowers the limit where it is above `most`, today or on a day to come. */
export function capLimit(bank: Bank, customerId: string, category: LimitCategory, most: Decimal.Value): void {
  const lowered = (amount: string) => Decimal.min(amount, most).toFixed();
  const usual = usualLimitsOf(bank, customerId)[category];
  if (Decimal.sub(usual, most).gt(0)) setLimits(bank, customerId, { [category]: lowered(usual) });
  for (const period of periodsOf(bank, customerId)) {
    if (period.category === category) period.amount = lowered(period.amount);
  }
}

export function spentToday(bank: Bank, customerId: string, category: LimitCategory): Decimal {
  const today = bank.clock.today();
  const uses = bank.state.limits.uses.filter(
    (use) => use.customerId === customerId && use.day === today && use.categories.includes(category),
  );
  return sum(uses.map(({ amountInHkd }) => amountInHkd));
}

export const remainingToday = (bank: Bank, customerId: string, category: LimitCategory): Decimal =>
  Decimal.sub(limitsOf(bank, customerId)[category], spentToday(bank, customerId, category));

export const localTransferCategories = (isRegisteredPayee: boolean): LimitCategory[] =>
  isRegisteredPayee ? ['localTransfer'] : ['localTransfer', 'nonRegisteredPayee'];

type Amount = Omit<LimitUse, 'id'>;

const exceeds = (category: LimitCategory) =>
  refusal(category === 'nonRegisteredPayee' ? 'NonRegisteredLimitExceeded' : 'LimitExceeded');

export function checkLimits(bank: Bank, { customerId, categories, amountInHkd }: Amount): void {
  const exceeded = categories.find((category) => remainingToday(bank, customerId, category).lt(amountInHkd));
  if (exceeded) throw exceeds(exceeded);
}

/** The limit that holds an amount back on a day on which nothing else is sent. */
export function limitInTheWay(bank: Bank, day: string, { customerId, categories, amountInHkd }: Amount) {
  const limits = limitsOf(bank, customerId, day);
  return categories.find((category) => Decimal.sub(limits[category], amountInHkd).lt(0));
}

/** What is planned for another day over its limit could only fail. */
export function checkLimitsOn(bank: Bank, day: string, amount: Amount): void {
  const exceeded = limitInTheWay(bank, day, amount);
  if (exceeded) throw exceeds(exceeded);
}

export function spendLimits(bank: Bank, use: LimitUse): void {
  const { limits } = bank.state;
  const day = bank.clock.today();
  limits.uses = [...limits.uses.filter((earlier) => earlier.day >= day), { ...use, day }];
}

export function releaseLimits(bank: Bank, useId: string): void {
  const { limits } = bank.state;
  limits.uses = limits.uses.filter(({ id }) => id !== useId);
}
