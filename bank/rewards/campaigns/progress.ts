import { Decimal } from 'decimal.js';
import { type Activity, isKind } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Challenge, Goal } from './Campaign.ts';

export interface Period {
  readonly from: string;
  /** The first moment that no longer counts. */
  readonly until: string;
}

export interface Progress {
  readonly criteriaName: string;
  /** `…Shown` is the amount beside it as texts write it. */
  readonly data: Readonly<Record<string, number | string>>;
  readonly achievedOn?: string;
}

const wholeDollars = new Intl.NumberFormat('en');
const withCents = new Intl.NumberFormat('en', { minimumFractionDigits: 2 });

const written = (amount: Decimal.Value) =>
  (new Decimal(amount).isInteger() ? wholeDollars : withCents).format(new Decimal(amount).toNumber());

type Purchase = { at: string; category: string; amount: Decimal };

/** What the customer bought by card and kept, oldest first. */
export function purchasesOf(bank: Bank, customerId: string, { from, until }: Period): Purchase[] {
  const isTheirs = (activity: Activity) => activity.customerId === customerId;
  const refunds = bank.state.activities.filter(isKind('ActivityRefundCardTransaction')).filter(isTheirs);
  return bank.state.activities
    .filter(isKind('ActivityMerchantCardTransaction'))
    .filter(isTheirs)
    .filter(({ status, timestamp }) => status === 'COMPLETED' && timestamp >= from && timestamp < until)
    .map(({ id, timestamp, category, amount }) => ({
      at: timestamp,
      category,
      amount: Decimal.sub(amount, sum(refunds.filter((each) => each.relatedActivityId === id).map((r) => r.amount))),
    }))
    .sort((a, b) => a.at.localeCompare(b.at));
}

function measure(goal: Goal, purchases: readonly Purchase[]): Progress {
  const counted = purchases.filter(({ category }) => goal.categories?.includes(category) ?? true);
  if ('purchases' in goal) {
    const large = counted.filter(({ amount }) => amount.gte(goal.minimum));
    return {
      criteriaName: 'number-of-purchases',
      data: { purchases: large.length, target: goal.purchases },
      achievedOn: large[goal.purchases - 1]?.at,
    };
  }

  let spent = new Decimal(0);
  let achievedOn: string | undefined;
  for (const { at, amount } of counted) {
    spent = spent.plus(amount);
    if (spent.gte(goal.spend)) achievedOn ??= at;
  }
  return {
    criteriaName: 'card-spend',
    data: {
      spent: spent.toNumber(),
      spentShown: written(spent),
      target: Number(goal.spend),
      targetShown: written(goal.spend),
    },
    achievedOn,
  };
}

/** One entry for the challenge, or one for each of its stages. */
export function progressOf(bank: Bank, customerId: string, { code, goal }: Challenge, period: Period) {
  const purchases = purchasesOf(bank, customerId, period);
  const stages = 'stages' in goal ? goal.stages : [{ code, goal }];
  return stages.map((stage) => ({ code: stage.code, ...measure(stage.goal, purchases) }));
}

/** When the last of the stages was reached. */
export function achievementOf(progress: readonly Progress[]): string | undefined {
  const moments = progress.flatMap(({ achievedOn }) => achievedOn ?? []).sort();
  return moments.length === progress.length ? moments.at(-1) : undefined;
}
