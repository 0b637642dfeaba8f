import { Decimal } from 'decimal.js';
import type { Activity } from '../activities/activities.ts';
import { activitiesOf, isKind } from '../activities/activities.ts';
import { BankAccounts, sum } from '../activities/ledger.ts';
import { cashFlow, isSettled } from '../activities/summaries.ts';
import type { Bank } from '../frame/bank.ts';
import type { RewardDefinitionId } from '../frame/schema.generated.ts';
import { addDays, addMonths, dayOf, firstOfMonth, later, startOfDay } from '../frame/time.ts';
import { CURRENCIES, isCurrency, toHkd } from '../fx/rates.ts';
import { membershipsOf } from '../rewards/memberships.ts';
import type { Account } from './accounts.ts';
import { accountsOf } from './accounts.ts';
import { closingBalances } from './closingBalances.ts';
import { newMoneyOf } from './newMoney.ts';

/** In Hong Kong dollars, of the main account's balance. */
export const BALANCE_CAP = '100000';
/** What a month's salary must come to, and the extra interest that it then brings. */
export const PAYROLL = { threshold: '10000', rate: '0.0075', kivPlusRate: '0.01' } as const;

type Month = { bank: Bank; customerId: string; month: string; activities: Activity[] };
type Terms = readonly [id: RewardDefinitionId, rate: string];

function salaryIn(activities: Activity[], month: string): Decimal {
  const [flow] = cashFlow(activities, wholeMonth(month));
  return flow?.categoriesIn.find(({ category }) => category === 'Salary')?.totalAmount ?? new Decimal(0);
}

const wholeMonth = (month: string) => ({ from: month, to: addDays(addMonths(month, 1), -1) });

/** All that the missions of a month look at. */
const lastTwoMonths = (bank: Bank, customerId: string, month: string) =>
  activitiesOf(bank, customerId, { from: startOfDay(addMonths(month, -1)), until: startOfDay(addMonths(month, 1)) });

const isExchange = isKind('ActivityFxConversionTransaction');

/** An exchange counts by its side in Hong Kong dollars, so that its cost takes nothing from what the customer entered. */
function inHkd(activity: Activity): Decimal {
  const { amount, currencyCode } = activity;
  if (isExchange(activity) && currencyCode !== 'HKD') return toHkd(activity.sellAmount, activity.sellCurrency);
  return isCurrency(currencyCode) ? toHkd(amount, currencyCode) : new Decimal(0);
}

function exchanged({ activities, month }: Month): Decimal {
  const exchanges = activities
    .filter(isExchange)
    .filter(({ status, timestamp }) => status === 'COMPLETED' && firstOfMonth(dayOf(timestamp)) === month);
  return sum(exchanges.map(inHkd));
}

/**
 * What was put into investments, less what was taken out again: by way of the investment account, whose trades are
 * neither, or by a plan that the main account pays.
 */
function invested({ bank, customerId, activities, month }: Month): Decimal {
  const cash = accountsOf(bank, customerId, 'investmentCash').map(({ id }) => id);
  const investments: readonly string[] = [...cash, BankAccounts.markets];
  const ofMonth = activities.filter(
    (activity) => isSettled(activity) && firstOfMonth(dayOf(activity.timestamp)) === month,
  );
  return sum(
    ofMonth.map((activity) => {
      const isIn = investments.includes(activity.toAccountId);
      if (isIn === investments.includes(activity.fromAccountId)) return 0;
      return inHkd(activity).times(isIn ? 1 : -1);
    }),
  );
}

function broughtIn({ bank, customerId, month }: Month): Decimal {
  const days = { since: startOfDay(month), until: later(startOfDay(addMonths(month, 1)), -1) };
  const moneyIn = newMoneyOf(bank, customerId, { ...days, days: 31, isInAllCurrencies: true });
  return sum(CURRENCIES.map((currency) => toHkd(moneyIn(currency).newMoney, currency)));
}

const MISSIONS: { general: Terms; kivPlus: Terms; threshold: string; measure(month: Month): Decimal }[] = [
  {
    general: ['PAYROLL_GEN_KIV', PAYROLL.rate],
    kivPlus: ['PAYROLL_KIV_PLUS', PAYROLL.kivPlusRate],
    threshold: PAYROLL.threshold,
    measure: ({ activities, month }) => salaryIn(activities, month),
  },
  { general: ['INVEST', '0.0025'], kivPlus: ['INVEST_KIV_PLUS', '0.004'], threshold: '10000', measure: invested },
  { general: ['FX', '0.0025'], kivPlus: ['FX_KIV_PLUS', '0.004'], threshold: '10000', measure: exchanged },
  { general: ['NEW_FUND', '0.0025'], kivPlus: ['NEW_FUND_KIV_PLUS', '0.004'], threshold: '50000', measure: broughtIn },
];

export function missionBonusOf(bank: Bank, customerId: string, month: string) {
  const hasKivPlus = Boolean(membershipsOf(bank, customerId).kivPlusPlan);
  const activities = lastTwoMonths(bank, customerId, month);
  return {
    start: `${month.slice(0, 4)}-01-01`,
    // What is done this month still counts in the next, also over the turn of the year.
    end: `${addMonths(month, 1).slice(0, 4)}-12-31`,
    balanceCap: BALANCE_CAP,
    hasKivPlus,
    kivPlusBonusRate: sum(MISSIONS.map(({ kivPlus: [, rate] }) => rate)),
    missions: MISSIONS.map(({ general, kivPlus, threshold, measure }) => {
      const [rewardDefinitionId, bonusRate] = hasKivPlus ? kivPlus : general;
      const isActive = [month, addMonths(month, -1)].some((when) =>
        measure({ bank, customerId, activities, month: when }).gte(threshold),
      );
      return { rewardDefinitionId, bonusRate, threshold, isActive };
    }),
  };
}

/** What the missions have earned a main account over a month, or so far. */
export function missionInterest(bank: Bank, main: Account, month: string, end = addMonths(month, 1)): Decimal {
  const { missions } = missionBonusOf(bank, main.customerId, month);
  const rate = sum(missions.filter(({ isActive }) => isActive).map(({ bonusRate }) => bonusRate));
  const balances = closingBalances(bank, main.id, 'HKD', month, end);
  return sum(balances.map((balance) => Decimal.min(balance, BALANCE_CAP)))
    .times(rate)
    .dividedBy(365)
    .toDecimalPlaces(2, Decimal.ROUND_DOWN);
}

export function payrollSummaryOf(bank: Bank, customerId: string) {
  const month = firstOfMonth(bank.clock.today());
  const activities = lastTwoMonths(bank, customerId, month);
  return {
    items: [
      {
        hkdEquivalent: salaryIn(activities, month),
        prevMonthHkdEquivalent: salaryIn(activities, addMonths(month, -1)),
      },
    ],
  };
}
