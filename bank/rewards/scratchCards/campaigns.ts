import type { Bank } from '../../frame/bank.ts';
import type { CvpProgramType } from '../../frame/schema.generated.ts';
import { addDays, startOfDay } from '../../frame/time.ts';
import { zephyrMembershipOf } from '../memberships/zephyr.ts';

export interface ScratchCampaign {
  readonly id: string;
  readonly programme: CvpProgramType;
  /** A value of the app's `ScratchCardTheme`. */
  readonly theme: string;
  /** Dealt in this order, over and over. */
  readonly prizes: readonly string[];
  /** How many there are for everybody. */
  readonly quantity: number;
  readonly limitPerCustomer: number;
  /** In Hong Kong dollars. */
  readonly minimumSpend: number;
  /** From the day of the seed: cards are given until the first, and scratched until the second. */
  readonly lastDay: number;
  readonly lastDayToScratch: number;
}

/** The newest last. */
export const SCRATCH_CAMPAIGNS: readonly ScratchCampaign[] = [
  {
    id: 'scratch-miles',
    programme: 'ZEPHYR',
    theme: 'Generic',
    prizes: ['200', '500', '100', '1000', '300'],
    quantity: 2000,
    limitPerCustomer: 5,
    minimumSpend: 800,
    lastDay: 40,
    lastDayToScratch: 70,
  },
  {
    id: 'scratch-festive',
    programme: 'CASHBACK',
    theme: 'Christmas',
    prizes: ['8', '18', '5', '28', '12', '88', '6'],
    quantity: 5000,
    limitPerCustomer: 12,
    minimumSpend: 300,
    lastDay: 25,
    lastDayToScratch: 45,
  },
];

export const startOfDayAfter = ({ state }: Bank, day: number) => startOfDay(addDays(state.scratchCardsSince, day + 1));

/** Miles need somewhere to go, so linking a membership is what enrols a customer. */
export const enrolledAt = (bank: Bank, { programme }: ScratchCampaign, customerId: string) =>
  programme === 'ZEPHYR' ? zephyrMembershipOf(bank, customerId)?.linkedAt : undefined;

export const takesPart = (bank: Bank, campaign: ScratchCampaign, customerId: string) =>
  campaign.programme !== 'ZEPHYR' || enrolledAt(bank, campaign, customerId) !== undefined;
