import type { Day } from '#/components/dates/hongKongTime';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import type { CreateGoalInput } from '#/core/graphql/schema.generated';
import { CurrencyCode, SavingRuleFrequency } from '#/core/graphql/schema.generated';
import type { PickedImage } from '#/domain/accounts/avatar/avatarStore';
import { simulate } from '../simulator/simulate';
import type { Target } from '../target/TargetFields';

export const DEFAULT_CURRENCY_CODE = CurrencyCode.HKD;
export const DEFAULT_FREQUENCY = SavingRuleFrequency.Monthly;

export type RecurringSweep = {
  fromAccountId?: string;
  amount: number;
  frequency: SavingRuleFrequency;
  startDate: Day;
  /** Its last day: the target date. */
  endDate?: Day;
};

export type SubAccountParams = Target & {
  currency: CurrencyCode;
  name?: string;
  backgroundPattern?: string;
  avatar?: PickedImage;
  recurringSweep?: RecurringSweep;
  /** The target is what the plan will reach, as long as the customer has entered none. */
  hasPlannedTarget?: boolean;
};

export type GoalOrder = Omit<CreateGoalInput, 'requestId'>;

export function forceUnwrapConfirmedSubAccountParams(params: SubAccountParams): GoalOrder {
  const { name, backgroundPattern, avatar, targetAmount, goalEndDate, recurringSweep } = params;
  if (!name || !(avatar || backgroundPattern)) throw new Error('Either currency or name is still undefined');
  const fromAccountId = recurringSweep?.fromAccountId;
  return {
    name,
    backgroundPattern,
    targetAmount,
    goalEndDate: goalEndDate?.toISOString(),
    savingRule: fromAccountId ? { ...recurringSweep, fromAccountId } : undefined,
  };
}

/** The rule of a plan, which ends with it, and the target that the rule reaches. */
export function paramsOfPlan(months: number, recurringSweep: RecurringSweep): Partial<SubAccountParams> {
  const { saved, endDate } = simulate({ ...recurringSweep, months }, recurringSweep.startDate);
  return {
    recurringSweep: { ...recurringSweep, endDate: toHongKongDay(endDate) },
    targetAmount: saved,
    goalEndDate: endDate,
    hasPlannedTarget: true,
  };
}

/** A rule saves until the target date, also when the customer moves it. */
export function withTarget({ recurringSweep, ...params }: SubAccountParams, change: Target): SubAccountParams {
  const target = { ...params, ...change, hasPlannedTarget: false };
  const endDate = target.goalEndDate && toHongKongDay(target.goalEndDate);
  return { ...target, recurringSweep: recurringSweep && { ...recurringSweep, endDate } };
}

/** A rule from an earlier visit must not move money, and its target goes with it. */
export function withoutPlan({ recurringSweep, hasPlannedTarget, ...params }: SubAccountParams): SubAccountParams {
  return hasPlannedTarget ? { ...params, targetAmount: undefined, goalEndDate: undefined } : params;
}
