/*
 * Measures how far a customer's card purchases have brought them towards a challenge. progressOf
 * fetches the purchases of a period once and has measure judge them against the goal, or against
 * each stage; achievementOf then reduces the entries to one moment. Nothing is stored, so each
 * call counts afresh.
 */
import { Decimal } from 'decimal.js';
import { type KeptPurchase, keptPurchases } from '../../cards/keptPurchases.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Period } from '../../frame/seasons.ts';
import type { Challenge, Goal } from './Campaign.ts';

export interface Progress {
  readonly criteriaName: string;
  /** `…Shown` is the amount beside it as texts write it. */
  readonly data: Readonly<Record<string, number | string>>;
  readonly achievedOn?: string;
}

/** How far the customer has come, in words. */
export const describeProgress = ({ data }: Progress): Wording =>
  'spentShown' in data
    ? {
        en: `${data.spentShown} of ${data.targetShown} HKD spent`,
        zh: `已簽賬 ${data.spentShown} / ${data.targetShown} HKD`,
      }
    : { en: `${data.purchases} of ${data.target} purchases`, zh: `已簽賬 ${data.purchases} / ${data.target} 次` };

function measure(goal: Goal, purchases: readonly KeptPurchase[]): Progress {
  // A goal without categories counts every purchase; one with an empty list would count none.
  const counted = purchases.filter(({ purchase }) => goal.categories?.includes(purchase.category) ?? true);
  if ('purchases' in goal) {
    // For a goal of eight, the moment is that of the eighth large enough purchase, at index 7.
    // This relies on purchases being in order of time.
    const large = counted.filter(({ kept }) => kept.gte(goal.minimum));
    return {
      criteriaName: 'number-of-purchases',
      data: { purchases: large.length, target: goal.purchases },
      achievedOn: large[goal.purchases - 1]?.purchase.timestamp,
    };
  }

  let spent = new Decimal(0);
  let achievedOn: string | undefined;
  for (const { purchase, kept } of counted) {
    spent = spent.plus(kept);
    // Keeps the first crossing: with a goal of 100 and purchases of 60, 50 and 20, it is the
    // second.
    if (spent.gte(goal.spend)) achievedOn ??= purchase.timestamp;
  }
  return {
    criteriaName: 'card-spend',
    data: {
      spent: spent.toNumber(),
      spentShown: grouped(spent),
      target: Number(goal.spend),
      targetShown: grouped(goal.spend),
    },
    achievedOn,
  };
}

/** One entry for the challenge, or one for each of its stages. */
export function progressOf(bank: Bank, customerId: string, { code, goal }: Challenge, period: Period) {
  const purchases = keptPurchases(bank, customerId, period);
  const stages = 'stages' in goal ? goal.stages : [{ code, goal }];
  return stages.map((stage) => ({ code: stage.code, ...measure(stage.goal, purchases) }));
}

/** When the last of the stages was reached. */
export function achievementOf(progress: readonly Progress[]): string | undefined {
  // Unreached stages drop out here, so a shorter list means that the challenge is incomplete.
  const moments = progress.flatMap(({ achievedOn }) => achievedOn ?? []).sort();
  return moments.length === progress.length ? moments.at(-1) : undefined;
}
