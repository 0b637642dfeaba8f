import { Decimal } from 'decimal.js';
import type { Activity } from '../activities/activities.ts';
import { activitiesOf, isKind } from '../activities/activities.ts';
import { movementsOf, sum } from '../activities/ledger.ts';
import { cashFlow } from '../activities/summaries.ts';
import type { Bank } from '../frame/bank.ts';
import type { RewardDefinitionId } from '../frame/schema.generated.ts';
import { addDays, addMonths, dayOf, firstOfMonth } from '../frame/time.ts';
import { toHkd } from '../fx/rates.ts';
import { membershipsOf } from '../rewards/memberships.ts';
import type { Account } from './accounts.ts';
import { accountsOf } from './accounts.ts';
import { closingBalances } from './closingBalances.ts';

const BALANCE_CAP = '100000';

type Month = { bank: Bank; customerId: string; month: string; activities: Activity[] };
type Terms = readonly [id: RewardDefinitionId, rate: string];

function salaryIn(activities: Activity[], month: string): Decimal {
  const [flow] = cashFlow(activities, wholeMonth(month));
  return flow?.categoriesIn.find(({ category }) => category === 'Salary')?.totalAmount ?? new Decimal(0);
}

const wholeMonth = (month: string) => ({ from: month, to: addDays(addMonths(month, 1), -1) });

function exchanged({ activities, month }: Month): Decimal {
  const exchanges = activities
    .filter(isKind('ActivityFxConversionTransaction'))
    .filter(({ status, timestamp }) => status === 'COMPLETED' && firstOfMonth(dayOf(timestamp)) === month);
  return sum(exchanges.map(({ sellAmount, sellCurrency }) => toHkd(sellAmount, sellCurrency)));
}

/** Less what was taken out again. */
function invested({ bank, customerId, month }: Month): Decimal {
  return sum(
    accountsOf(bank, customerId, 'investmentCash').flatMap(({ id, currencies }) =>
      currencies.flatMap((currency) =>
        movementsOf(bank, id, currency)
          .filter(({ at }) => firstOfMonth(dayOf(at)) === month)
          .map(({ amount }) => toHkd(amount, currency)),
      ),
    ),
  );
}

const broughtIn = ({ activities, month }: Month) =>
  sum(cashFlow(activities, wholeMonth(month)).map(({ moneyIn, moneyOut }) => moneyIn.minus(moneyOut)));

const MISSIONS: { general: Terms; kivPlus: Terms; threshold: string; measure(month: Month): Decimal }[] = [
  {
    general: ['PAYROLL_GEN_KIV', '0.0075'],
    kivPlus: ['PAYROLL_KIV_PLUS', '0.01'],
    threshold: '10000',
    measure: ({ activities, month }) => salaryIn(activities, month),
  },
  { general: ['INVEST', '0.0025'], kivPlus: ['INVEST_KIV_PLUS', '0.004'], threshold: '10000', measure: invested },
  { general: ['FX', '0.0025'], kivPlus: ['FX_KIV_PLUS', '0.004'], threshold: '10000', measure: exchanged },
  { general: ['NEW_FUND', '0.0025'], kivPlus: ['NEW_FUND_KIV_PLUS', '0.004'], threshold: '50000', measure: broughtIn },
];

export function missionBonusOf(bank: Bank, customerId: string, month: string) {
  const hasKivPlus = Boolean(membershipsOf(bank, customerId).kivPlusPlan);
  const activities = activitiesOf(bank, customerId);
  const year = month.slice(0, 4);
  return {
    start: `${year}-01-01`,
    end: `${year}-12-31`,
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

/** What the missions have earned a main account over a month that has ended. */
export function missionInterest(bank: Bank, main: Account, month: string): Decimal {
  const { missions } = missionBonusOf(bank, main.customerId, month);
  const rate = sum(missions.filter(({ isActive }) => isActive).map(({ bonusRate }) => bonusRate));
  const balances = closingBalances(bank, main.id, 'HKD', month, addMonths(month, 1));
  return sum(balances.map((balance) => Decimal.min(balance, BALANCE_CAP)))
    .times(rate)
    .dividedBy(365)
    .toDecimalPlaces(2, Decimal.ROUND_DOWN);
}

export function payrollSummaryOf(bank: Bank, customerId: string) {
  const activities = activitiesOf(bank, customerId);
  const month = firstOfMonth(bank.clock.today());
  return {
    items: [
      {
        hkdEquivalent: salaryIn(activities, month),
        prevMonthHkdEquivalent: salaryIn(activities, addMonths(month, -1)),
      },
    ],
  };
}
