import { Decimal } from 'decimal.js';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import { CvpProgramType } from '#/core/graphql/schema.generated';

export const ORIGIN_CASHBACK_RATE = 0.01;
/** With unlimited cashback. */
export const UNLOCKED_CASHBACK_RATE = 0.02;

/** The reward that a display is about. */
export const CVP3RewardType = { Cashback: 'Cashback', Zephyr: 'Zephyr' } as const;
export type CVP3RewardType = (typeof CVP3RewardType)[keyof typeof CVP3RewardType];

/** How a rate is spoken of: the dollars that earn one mile, or the percentage of cashback. */
export function facadeRewardRate(rate: number | null | undefined, programme: CvpProgramType): number {
  if (!rate) return 0;
  return programme === CvpProgramType.Zephyr
    ? new Decimal(1).dividedBy(rate).floor().toNumber()
    : floatToPercentNumber(rate);
}
