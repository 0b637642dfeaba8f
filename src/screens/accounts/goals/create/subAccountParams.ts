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
  /** The plan's last day. */
  endDate?: Day;
};

export type SubAccountParams = Target & {
  currency: CurrencyCode;
  name?: string;
  backgroundPattern?: string;
  avatar?: PickedImage;
  recurringSweep?: RecurringSweep;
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
  };
}
