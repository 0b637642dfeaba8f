import { monthlyAverageBalances } from '../../accounts/averageBalances.ts';
import { customerFlags } from '../../base/flags.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { KivPlusAwardOrigin, KivPlusPlanType } from '../../frame/schema.generated.ts';
import { addDays, addMonths, endOfDay, firstOfMonth, later, startOfDay } from '../../frame/time.ts';
import { changeMemberships, membershipsOf } from '../memberships.ts';
import { notifyPlanEnded } from './notifications.ts';
import { giveVoucher } from './vouchers.ts';

export const MINIMUM_AVERAGE_BALANCE = '1000000';
export const MONTHS_OF_A_PLAN = 3;

interface KivPlusPlan {
  awardOrigin: KivPlusAwardOrigin;
  expectedEndedAt: string;
  metalCardApplicationDate?: string;
  previousPlanType?: KivPlusPlanType;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** What goes with the membership's `kivPlusPlan`, also after it has ended. */
    kivPlusPlans: Record<string, KivPlusPlan>;
    /** The month at whose beginning balances were looked at last, by its first day. */
    kivPlusMonth: string;
  }
}

/** The last day of the third full month. A plan that starts with a month has that one as its first. */
const planEnd = (bank: Bank) =>
  endOfDay(addDays(addMonths(firstOfMonth(addDays(bank.clock.today(), -1)), MONTHS_OF_A_PLAN + 1), -1));

function setPlan(bank: Bank, customerId: string, kivPlusPlan: KivPlusPlanType | undefined, terms: KivPlusPlan) {
  changeMemberships(bank, customerId, { kivPlusPlan });
  bank.state.kivPlusPlans[customerId] = terms;
}

export function startPlan(bank: Bank, customerId: string): void {
  setPlan(bank, customerId, 'KIV_PLUS', {
    awardOrigin: 'BALANCE',
    previousPlanType: 'KIV_PLUS_TRIAL',
    expectedEndedAt: planEnd(bank),
    metalCardApplicationDate: addDays(bank.clock.today(), -30),
  });
}

function awardPlan(bank: Bank, customerId: string): void {
  const previousPlanType =
    membershipsOf(bank, customerId).kivPlusPlan ?? bank.state.kivPlusPlans[customerId]?.previousPlanType;
  setPlan(bank, customerId, 'KIV_PLUS', {
    awardOrigin: 'BALANCE',
    previousPlanType,
    expectedEndedAt: planEnd(bank),
    metalCardApplicationDate: bank.clock.today(),
  });
}

export function startTrial(bank: Bank, customerId: string): void {
  setPlan(bank, customerId, 'KIV_PLUS_TRIAL', { awardOrigin: 'INVITATION', expectedEndedAt: planEnd(bank) });
}

function keptBalance(bank: Bank, customerId: string): boolean {
  const lastMonth = addMonths(firstOfMonth(bank.clock.today()), -1);
  const [average] = monthlyAverageBalances(bank, customerId, lastMonth);
  return average?.amount.gte(MINIMUM_AVERAGE_BALANCE) ?? false;
}

/** A plan is renewed for those who kept the balance in the last full month. */
function reviewPlan(bank: Bank, customerId: string, plan: KivPlusPlan) {
  const previousPlanType = membershipsOf(bank, customerId).kivPlusPlan;
  if (keptBalance(bank, customerId)) {
    const metalCardApplicationDate = plan.metalCardApplicationDate ?? bank.clock.today();
    const renewed = { ...plan, previousPlanType, expectedEndedAt: planEnd(bank), metalCardApplicationDate };
    setPlan(bank, customerId, 'KIV_PLUS', renewed);
  } else {
    setPlan(bank, customerId, undefined, { ...plan, previousPlanType });
    notifyPlanEnded(bank, customerId, MINIMUM_AVERAGE_BALANCE);
  }
}

/** Each month begins with a plan for whoever kept the balance in the last, and a coffee for every full member. */
export function dueMonth(bank: Bank): DueWork {
  const month = addMonths(bank.state.kivPlusMonth, 1);
  return {
    at: startOfDay(month),
    run() {
      bank.state.kivPlusMonth = month;
      for (const { id, extendedStatus } of Object.values(bank.state.customers)) {
        if (extendedStatus !== 'ACTIVE') continue;
        const isFullMember = () => membershipsOf(bank, id).kivPlusPlan === 'KIV_PLUS';
        if (!isFullMember() && keptBalance(bank, id)) awardPlan(bank, id);
        if (isFullMember() && customerFlags(bank, id).kiv_plus_voucher) giveVoucher(bank, id);
      }
    },
  };
}

export const duePlanReviews = (bank: Bank): DueWork[] =>
  Object.entries(bank.state.kivPlusPlans)
    .filter(([id]) => bank.state.customers[id]?.extendedStatus === 'ACTIVE' && membershipsOf(bank, id).kivPlusPlan)
    .map(([customerId, plan]) => ({
      // The month has to be over for its average.
      at: later(plan.expectedEndedAt, 1),
      run: () => reviewPlan(bank, customerId, plan),
    }));

export function kivPlusInfoOf(bank: Bank, customerId: string) {
  const plan = bank.state.kivPlusPlans[customerId];
  const { kivPlusPlan: planType } = membershipsOf(bank, customerId);
  return plan ? { ...plan, planType } : null;
}
