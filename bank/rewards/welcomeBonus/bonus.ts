/*
 * Works out the extra interest that new customers earn in their first 90 days, and pays it once.
 * The customer's edition decides which steps there are; the steps completed so far add up to a
 * yearly rate, which applies to the daily balances of their deposit accounts. Queries, the closing
 * of an account and the payment at the end all go through the same calculation. The list paidTo is
 * what keeps a customer from being paid twice.
 */
import { Decimal } from 'decimal.js';
import { accountsOf, isDepositAccount, mainAccountOf, savingsOf } from '../../accounts/accounts.ts';
import { closingBalances } from '../../accounts/closingBalances.ts';
import { creditInterest, daysInYear } from '../../accounts/interest.ts';
import { movementsOf, sum } from '../../activities/ledger.ts';
import { spentByCard, unsettledByCard } from '../../cards/keptPurchases.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { WelcomeBonusStepType } from '../../frame/schema.generated.ts';
import { addDays, dayOf, endOfDay, startOfDay } from '../../frame/time.ts';
import { toHkd } from '../../fx/rates.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    welcomeBonuses: {
      /** For those who joined under an earlier form of the promotion. */
      editions: Record<string, number>;
      /**
       * Ids of customers who are owed nothing more. Being listed doesn't mean that money was
       * credited: a bonus of 0 puts a customer here too.
       */
      paidTo: string[];
    };
  }
}

export const WELCOME_BONUS = { days: 90, balanceCap: '100000' } as const;
const CURRENT_EDITION = 3;

/**
 * Rates are fractions a year, so 0.01 is 1%. A step without a target isn't measured by an amount.
 */
type Terms = { type: WelcomeBonusStepType; bonusRate: string; target?: string };

const ADD_MONEY: Terms = { type: 'ADD_MONEY', bonusRate: '0.01', target: '10000' };
const PAY_BY_CARD: Terms = { type: 'PAY_BY_CARD', bonusRate: '0.01', target: '1000' };

/**
 * The rates add up to 1%, 2% and 2% a year. An edition that is missing here has no steps, and so
 * earns nothing.
 */
const EDITIONS = new Map<number, readonly Terms[]>([
  [1, [ADD_MONEY]],
  [2, [ADD_MONEY, PAY_BY_CARD]],
  [CURRENT_EDITION, [ADD_MONEY, { type: 'REGISTER_FPS', bonusRate: '0.005' }, { ...PAY_BY_CARD, bonusRate: '0.005' }]],
]);

/**
 * The day in "until" is the first one after the period: joining on 1 March gives 30 May, and 29
 * May is the last day that counts.
 */
function periodOf(customer: Customer) {
  if (!customer.onboardedAt || customer.extendedStatus !== 'ACTIVE') return undefined;
  const firstDay = dayOf(customer.onboardedAt);
  return { firstDay, until: addDays(firstDay, WELCOME_BONUS.days) };
}

/**
 * Adds the accounts up day by day: [1, 2] and [10, 20] become [11, 22]. The first account sets the
 * number of days, and without accounts the result is empty.
 */
const addUp = ([first = [], ...others]: readonly Decimal[][]): Decimal[] =>
  first.map((balance, day) => sum([balance, ...others.map((balances) => balances[day] ?? 0)]));

/** All of the customer's savings, as they are or as they once reached the target: from then on they may be spent. */
function savedTowards(target: string, bank: Bank, customerId: string, since: string): Decimal {
  // Whatever moved before the customer joined is dated to that moment, so it counts as one opening
  // sum and an earlier peak completes nothing. Times are compared as text, which needs them all in
  // the same format.
  const movements = savingsOf(bank, customerId).flatMap(({ id, currencies }) =>
    currencies.flatMap((currency) =>
      movementsOf(bank, id, currency).map(({ at, amount }) => ({
        at: at < since ? since : at,
        amount: toHkd(amount, currency),
      })),
    ),
  );
  // What moves between two accounts leaves one as it reaches the other.
  const moments = [...Map.groupBy(movements, ({ at }) => at)].sort(([one], [other]) => one.localeCompare(other));
  // With a target of 10000, receiving 6000 and then 5000 stops the walk at 11000, and spending
  // 3000 later is never looked at. If the target isn't reached, the walk runs to the end and gives
  // today's savings.
  let balance = new Decimal(0);
  for (const [, moved] of moments) {
    balance = balance.plus(sum(moved.map(({ amount }) => amount)));
    if (balance.gte(target)) break;
  }
  return balance;
}

/** What the customer has reached since they joined: moving their own money about undoes no step. */
function amountOf(bank: Bank, customer: Customer, type: WelcomeBonusStepType, target: string): Decimal {
  const from = customer.onboardedAt ?? bank.clock.now().toISOString();
  // Purchases count before the shop settles them, or a late settlement could cost the customer the
  // step.
  return type === 'ADD_MONEY'
    ? savedTowards(target, bank, customer.id, from)
    : spentByCard(bank, customer.id, { from }).plus(unsettledByCard(bank, customer.id, { from }));
}

function stepsOf(bank: Bank, customer: Customer) {
  const edition = bank.state.welcomeBonuses.editions[customer.id] ?? CURRENT_EDITION;
  const steps = (EDITIONS.get(edition) ?? []).map((terms) => {
    if (!terms.target) return { ...terms, isCompleted: bank.state.fpsJoiners.includes(customer.id) };
    const amount = amountOf(bank, customer, terms.type, terms.target);
    // The amount shown never falls below 0, though the sum behind it can.
    return { ...terms, amount: Decimal.max(amount, 0), isCompleted: amount.gte(terms.target) };
  });
  return { edition, steps };
}

export function welcomeBonusOf(bank: Bank, customer: Customer) {
  const period = periodOf(customer);
  if (!period || bank.clock.today() >= period.until) return null;
  return {
    ...stepsOf(bank, customer),
    startsAt: startOfDay(period.firstDay),
    endsAt: endOfDay(addDays(period.until, -1)),
    balanceCap: WELCOME_BONUS.balanceCap,
  };
}

/** Each completed step adds its rate to what main account and goals earned up to this day. */
function bonusUntil(bank: Bank, customer: Customer, firstDay: string, until: string): Decimal {
  // The rate is that of the moment of asking and applies to the whole period: a step completed on
  // the last day counts for the first day too.
  const rate = sum(stepsOf(bank, customer).steps.flatMap((step) => (step.isCompleted ? step.bonusRate : [])));
  const accounts = accountsOf(bank, customer.id).filter(isDepositAccount);
  const balances = accounts.map(({ id }) => closingBalances(bank, id, 'HKD', firstDay, until));
  // The cap applies to each day's total over all accounts, not to each account. For example, 25000
  // on 89 days at 1.5% is 33375 / 365, or 91.438, which pays 91.43. Rounding comes last, so no
  // cents are lost from day to day.
  return sum(addUp(balances).map((balance) => Decimal.min(balance, WELCOME_BONUS.balanceCap)))
    .times(rate)
    .dividedBy(daysInYear('HKD'))
    .toDecimalPlaces(2, Decimal.ROUND_DOWN);
}

export function unpaidBonusOf(bank: Bank, customerId: string): Decimal | undefined {
  const customer = bank.state.customers[customerId];
  const period = customer && periodOf(customer);
  if (!period || bank.state.welcomeBonuses.paidTo.includes(customerId)) return undefined;
  return bonusUntil(bank, customer, period.firstDay, bank.clock.today());
}

/** It is paid when the period ends. */
export function* dueBonuses(bank: Bank): Iterable<DueWork> {
  for (const customer of Object.values(bank.state.customers)) {
    const period = periodOf(customer);
    const { paidTo } = bank.state.welcomeBonuses;
    if (!period || paidTo.includes(customer.id)) continue;
    yield {
      at: startOfDay(period.until),
      run() {
        // Comes before the payment and also when the bonus is 0, since this entry is what stops
        // dueBonuses from yielding the customer again.
        paidTo.push(customer.id);
        const bonus = bonusUntil(bank, customer, period.firstDay, period.until);
        if (bonus.gt(0)) creditInterest(bank, mainAccountOf(bank, customer.id), 'HKD', bonus, 'WELCOME');
      },
    };
  }
}
