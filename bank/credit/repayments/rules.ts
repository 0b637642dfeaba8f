import type { Bank } from '../../frame/bank.ts';
import type {
  AmountType,
  RecurringRepaymentFrequency,
  RepaymentFailure,
  StartDateType,
} from '../../frame/schema.generated.ts';
import { addDays, addMonths, dayOf, HOUR, later, startOfDay } from '../../frame/time.ts';
import { type Dependent, type Ending, passOn } from '../../offboarding/endings.ts';
import { dueDayFrom } from '../billing.ts';
import { type CreditAccount, isLive } from '../creditAccounts.ts';

export interface RepaymentTerms {
  fromAccount: string;
  amountType: AmountType;
  amount: string;
  frequency: RecurringRepaymentFrequency;
  startDate: string;
  startDateType: StartDateType;
}

export interface RepaymentRule extends RepaymentTerms {
  readonly id: string;
  readonly customerId: string;
  readonly toAccount: string;
  readonly createdAt: string;
  readonly requestId?: string;
  nextRunDate?: string;
  /** The day of the latest run, also of one that had nothing to pay. */
  ranOn?: string;
  lastRun?: { activityId: string; failure?: RepaymentFailure };
}

declare module '../../frame/domain.ts' {
  interface BankState {
    repaymentRules: RepaymentRule[];
  }
  interface Sources {
    RecurringRepayment: RepaymentRule;
  }
}

export const MAX_ACTIVE_RULES = 7;

/** Late in the day, so that a salary that comes on the same day is there. */
export const runTimeOn = (day: string) => later(startOfDay(day), 18 * HOUR);

export const rulesOf = (bank: Bank, accountId: string | undefined) =>
  bank.state.repaymentRules.filter(({ toAccount }) => toAccount === accountId);

export const activeRulesOf = (bank: Bank, accountId: string) =>
  rulesOf(bank, accountId).filter(({ nextRunDate }) => nextRunDate);

/** Those of a closed line have ended with it. */
export function* rulesPaidFrom(bank: Bank, ending: Ending): Iterable<Dependent> {
  const lines = bank.state.creditAccounts.filter(isLive);
  const rules = lines.flatMap(({ id }) => activeRulesOf(bank, id));
  for (const rule of rules.filter(({ fromAccount }) => fromAccount === ending.id)) {
    yield {
      customerId: rule.customerId,
      title: { en: 'Repayment of Kiv Credit', zh: 'Kiv 信貸還款' },
      ...passOn(ending, {
        use: (fromAccount) => void Object.assign(rule, { fromAccount }),
        end: () => void Object.assign(rule, { nextRunDate: undefined }),
      }),
    };
  }
}

/** Counted from the start, so that a rule for the 31st returns to it after a shorter month. */
export function runAfterToday(
  bank: Bank,
  account: CreditAccount,
  { frequency, startDate, startDateType }: RepaymentTerms,
): string | undefined {
  if (frequency === 'ONCE') return undefined;
  if (startDateType === 'PAYMENT_DUE_DATE') return runTimeOn(dueDayFrom(bank, account, addDays(bank.clock.today(), 1)));
  let months = 0;
  while (addMonths(dayOf(startDate), months) <= bank.clock.today()) months++;
  return runTimeOn(addMonths(dayOf(startDate), months));
}
