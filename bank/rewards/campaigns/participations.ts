/*
 * Keeps who has joined which campaign and decides from that who may join, how far they are, and
 * what is paid or taken back. A participation stores only when it began and whether it was paid;
 * progress is worked out from purchases each time, so a refund shows at once. What customers see
 * is limited to each campaign's latest season, while prizes and refunds go through all seasons.
 * `rewardedAt` ties the two money paths together: paying sets it, and taking back clears it.
 */
import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts, sum } from '../../activities/ledger.ts';
import type { Purchase } from '../../cards/spend.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { CampaignEnrolment, InvitationStatus } from '../../frame/schema.generated.ts';
import { isWithin, periodAt } from '../../frame/seasons.ts';
import { addDays, dayOf, HOUR, later, startOfDay } from '../../frame/time.ts';
import { findInvitation } from '../../onboarding/invitations.ts';
import { refusal } from '../../onboarding/refusal.ts';
import { takeBackWhole } from '../earnings.ts';
import type { Campaign, Challenge } from './Campaign.ts';
import { CAMPAIGNS } from './catalogue.ts';
import { achievementOf, type Progress, progressOf } from './progress.ts';

/**
 * There is one record per joining, so a customer can have several for the same code, one for each
 * season. `rewardedAt` is the only field that changes.
 */
interface Participation {
  readonly customerId: string;
  readonly code: string;
  readonly joinedAt: string;
  rewardedAt?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    campaigns: { openedOn: string; participations: Participation[] };
  }
}

type Joinable = Campaign & { challenge: Challenge };

const isJoinable = (campaign: Campaign): campaign is Joinable => campaign.challenge !== undefined;
export const JOINABLE = CAMPAIGNS.filter(isJoinable);

/**
 * Finds nothing for a stage's code or an unknown one, and callers have to handle that.
 */
export const campaignOf = (code: string) => JOINABLE.find(({ challenge }) => challenge.code === code);

/**
 * Pass the moment of joining to get the season that a participation belongs to. Without it the
 * answer is about now, which may be a later season.
 */
export const periodOf = (bank: Bank, { days }: Campaign, at: Date | string = bank.clock.now()) =>
  periodAt(bank.state.campaigns.openedOn, days, at);

/** Those of each campaign's latest season. */
function latestParticipations(bank: Bank): Participation[] {
  // Compares ISO timestamps as text, which orders them by time as long as both are written in the
  // same form.
  return bank.state.campaigns.participations.filter(({ code, joinedAt }) => {
    const campaign = campaignOf(code);
    return campaign && joinedAt >= periodOf(bank, campaign).from;
  });
}

export const participationsOf = (bank: Bank, customerId: string) =>
  latestParticipations(bank).filter((each) => each.customerId === customerId);

export const isRunning = (bank: Bank, campaign: Campaign) => isWithin(periodOf(bank, campaign), bank.clock.now());

/** Each season has all its places anew; some of the first one's were taken before the bank's first day. */
export function quotaOf(bank: Bank, campaign: Joinable) {
  // In its first season BREATHE has 3180 places taken beforehand, so with one customer joined it
  // stands at 3181 of 5000. In a later season that same customer would make it 1 of 5000. Without
  // a quota the result is undefined, which `isFull` reads as room for all.
  const { challenge, quota } = campaign;
  const joined = latestParticipations(bank).filter(({ code }) => code === challenge.code).length;
  const isFirst = dayOf(periodOf(bank, campaign).from) <= bank.state.campaigns.openedOn;
  return quota && { quota: quota.places, usedQuota: joined + (isFirst ? quota.taken : 0) };
}

function isFull(bank: Bank, campaign: Joinable): boolean {
  const places = quotaOf(bank, campaign);
  return places !== undefined && places.usedQuota >= places.quota;
}

/**
 * Says nothing about dates: a campaign can be OPEN here while it isn't running, so callers check
 * `isRunning` themselves.
 */
export function enrolmentOf(bank: Bank, customer: Customer, campaign: Campaign): CampaignEnrolment {
  if (!isJoinable(campaign)) return 'CLOSED';
  if (participationsOf(bank, customer.id).some(({ code }) => code === campaign.challenge.code)) return 'ENROLLED';
  return isFull(bank, campaign) ? 'FULL' : 'OPEN';
}

/** Whoever has joined keeps the campaign, also when it is no longer meant for them. */
export const isOffered = (bank: Bank, customer: Customer, campaign: Campaign) =>
  enrolmentOf(bank, customer, campaign) === 'ENROLLED' ||
  (campaign.isFor?.(bank, customer, periodOf(bank, campaign)) ?? true);

/**
 * The first reason that applies is the one given, so the order matters. Invitations for applicants
 * come before campaigns. A campaign not meant for the customer is refused as unknown, before its
 * dates or places are told. Someone who has joined is told so even after it has ended or filled
 * up.
 */
function checkCode(bank: Bank, customer: Customer, code: string): void {
  const campaign = campaignOf(code);
  const invitation = findInvitation(bank, code);
  if (invitation?.isPaused) throw refusal('invitationCodePaused');
  if (invitation) throw refusal('invitationCodeForApplicants');
  if (!campaign || !isOffered(bank, customer, campaign)) throw refusal('invitationCodeNotFound');
  if (enrolmentOf(bank, customer, campaign) === 'ENROLLED') throw refusal('invitationCodeAlreadySet');
  if (!isRunning(bank, campaign)) throw refusal('invitationCodeNotInDateRange');
  if (isFull(bank, campaign)) throw refusal('invitationCodeQuotaReached');
}

export function join(bank: Bank, customer: Customer, codes: readonly string[]): void {
  if (codes.length === 0) throw refusal('invitationCodeInvalid');
  // All codes are checked before the first is stored, so one bad code leaves nothing joined.
  for (const code of codes) checkCode(bank, customer, code);
  const joinedAt = bank.clock.now().toISOString();
  // A code named twice passes both checks, as neither is stored yet. The set keeps it from taking
  // two places.
  for (const code of new Set(codes)) {
    bank.state.campaigns.participations.push({ customerId: customer.id, code, joinedAt });
  }
}

/** Purchases count from the moment of joining. */
const countedPeriod = (bank: Bank, { joinedAt }: Participation, campaign: Joinable) => ({
  from: joinedAt,
  until: periodOf(bank, campaign, joinedAt).until,
});

export const progressIn = (bank: Bank, participation: Participation, campaign: Joinable) =>
  progressOf(bank, participation.customerId, campaign.challenge, countedPeriod(bank, participation, campaign));

/**
 * Payment comes first, then achievement, and only then the end date. Someone who reached the goal
 * in time therefore reads ACHIEVED after the end and not FAILED.
 */
export function statusOf(bank: Bank, campaign: Campaign, participation: Participation, progress: Progress) {
  const hasEnded = bank.clock.now().toISOString() >= periodOf(bank, campaign, participation.joinedAt).until;
  const status: InvitationStatus = hasEnded ? 'FAILED' : 'ONBOARDED';
  if (participation.rewardedAt) return 'REWARDED';
  return progress.achievedOn ? 'ACHIEVED' : status;
}

/**
 * Yields what has been reached but not paid, judged by the purchases as they stand now. A prize
 * whose purchases were refunded before payment simply stops appearing.
 */
function* wonPrizes(bank: Bank, participations: readonly Participation[]) {
  for (const participation of participations) {
    const campaign = campaignOf(participation.code);
    if (participation.rewardedAt || !campaign) continue;
    const achievedOn = achievementOf(progressIn(bank, participation, campaign));
    if (achievedOn) yield { participation, achievedOn, prize: campaign.challenge.prize };
  }
}

export const unpaidPrizesOf = (bank: Bank, customerId: string) =>
  sum(
    [...wonPrizes(bank, bank.state.campaigns.participations)]
      .filter(({ participation }) => participation.customerId === customerId)
      .map(({ prize }) => prize),
  );

/** The reward is paid on the morning after, and only for what has not been refunded by then. */
export function* duePrizes(bank: Bank): Iterable<DueWork> {
  // Goes through all seasons, since a goal reached on the last day is paid only after that season
  // has ended. Reached on 3 March at 15:00, a prize falls due at 10:00 on 4 March.
  for (const { participation, achievedOn, prize } of wonPrizes(bank, bank.state.campaigns.participations)) {
    yield {
      at: later(startOfDay(addDays(dayOf(achievedOn), 1)), 10 * HOUR),
      run() {
        const { customerId } = participation;
        const now = bank.clock.now().toISOString();
        // Marks the prize as paid, which takes it out of `wonPrizes`. Without this the same prize
        // would fall due again.
        participation.rewardedAt = now;
        book(
          bank,
          {
            from: BankAccounts.rewards,
            to: mainAccountOf(bank, customerId).id,
            unit: 'HKD',
            amount: prize,
          },
          {
            __typename: 'ActivityCampaignReward',
            customerId,
            category: 'Promotions',
            movement: 'CREDIT',
            stageEndDate: now,
          },
        );
      },
    };
  }
}

/** A refund that undoes a reward takes it back, in whichever season. It can be earned again while the campaign runs. */
export function countRefund(bank: Bank, { id: purchaseId, customerId, timestamp }: Purchase): void {
  for (const participation of bank.state.campaigns.participations) {
    const campaign = campaignOf(participation.code);
    if (participation.customerId !== customerId || !participation.rewardedAt || !campaign) continue;
    // A purchase from before joining or after the season never counted towards this prize, so its
    // refund can't undo it.
    if (!isWithin(countedPeriod(bank, participation, campaign), timestamp)) continue;
    // The goal may still be met without the refunded purchase. With nine purchases of 30 HKD, one
    // refund leaves eight, and the treats' prize stays.
    if (achievementOf(progressIn(bank, participation, campaign))) continue;
    const accountId = mainAccountOf(bank, customerId).id;
    takeBackWhole(bank, { customerId, accountId, unit: 'HKD', amount: campaign.challenge.prize, purchaseId });
    // Clearing the mark keeps a further refund from taking the same prize back twice, and lets it
    // fall due again if the goal is reached once more.
    participation.rewardedAt = undefined;
  }
}
