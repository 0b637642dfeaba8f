import type { Bank } from '../../frame/bank.ts';
import type { CvpProgramType } from '../../frame/schema.generated.ts';
import { DAYS_OF_REST, type Days, lastMomentOf, type Period, periodAt } from '../../frame/seasons.ts';
import { DAY, later } from '../../frame/time.ts';
import { zephyrMembershipOf } from '../partnerMemberships/zephyr.ts';

export interface ScratchCampaign {
  readonly id: string;
  readonly programme: CvpProgramType;
  /** A value of the app's `ScratchCardTheme`. */
  readonly theme: string;
  /** Over the page of its cards. Without it the app plays its own. */
  readonly headerAnimation?: string;
  /** Dealt in this order, over and over. */
  readonly prizes: readonly string[];
  /** How many there are for everybody. */
  readonly quantity: number;
  readonly limitPerCustomer: number;
  /** In Hong Kong dollars. */
  readonly minimumSpend: number;
  /** The days on which cards are given, and how many follow on which they can still be scratched. */
  readonly days: Days;
  readonly daysToScratch: number;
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
    days: [-75, 40],
    daysToScratch: 30,
  },
  {
    id: 'scratch-festive',
    programme: 'CASHBACK',
    theme: 'Christmas',
    headerAnimation: '/static/animations/christmas-scratch-cards.json',
    prizes: ['8', '18', '5', '28', '12', '88', '6'],
    quantity: 5000,
    limitPerCustomer: 12,
    minimumSpend: 300,
    days: [-60, 25],
    daysToScratch: 20,
  },
];

export const restOf = ({ daysToScratch }: ScratchCampaign) => daysToScratch + DAYS_OF_REST;

export const periodOf = (bank: Bank, campaign: ScratchCampaign, at: Date | string = bank.clock.now()): Period =>
  periodAt(bank.state.scratchCardsSince, campaign.days, at, restOf(campaign));

/** Until when a card that was given at this moment can be scratched. */
export const redemptionEndOf = (bank: Bank, campaign: ScratchCampaign, at?: string): string =>
  later(lastMomentOf(periodOf(bank, campaign, at)), campaign.daysToScratch * DAY);

/** Miles need somewhere to go, so linking a membership is what enrols a customer. */
export const enrolledAt = (bank: Bank, { programme }: ScratchCampaign, customerId: string) =>
  programme === 'ZEPHYR' ? zephyrMembershipOf(bank, customerId)?.linkedAt : undefined;

export function takesPart(bank: Bank, campaign: ScratchCampaign, customerId: string, at: string): boolean {
  const since = enrolledAt(bank, campaign, customerId);
  return campaign.programme !== 'ZEPHYR' || (since !== undefined && since <= at);
}
