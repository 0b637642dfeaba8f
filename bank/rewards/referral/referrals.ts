import { randomUUID } from 'node:crypto';
import { AccountStatus, findMainAccount, milesAccountId, savingsOf, totalInHkd } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { spentByCard } from '../../cards/keptPurchases.ts';
import type { Purchase } from '../../cards/spend.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { RewardSelectionRewardType } from '../../frame/schema.generated.ts';
import { addDays, dayOf, startOfDay } from '../../frame/time.ts';
import { takeBackWhole } from '../earnings.ts';
import { notifyFriendJoined, notifyReferralReward, notifyReferralUndone } from './notifications.ts';
import { CHALLENGES, type Challenge, referralCodeOf } from './programme.ts';

interface EarnedReward {
  readonly challengeId: Challenge['id'];
  readonly currency: 'HKD' | 'ZEPHYR';
  /** Zero for whoever had no open account. */
  readonly amount: string;
}

export interface Referral {
  readonly id: string;
  readonly referrerId: string;
  readonly refereeId: string;
  /** As the referrer sees it. */
  readonly name: string;
  readonly joinedAt: string;
  readonly refereeChoice: RewardSelectionRewardType;
  /** What the referrer got. */
  rewards: EarnedReward[];
  /** What the friend got. */
  refereeRewards: EarnedReward[];
  /** Whether the balance has been looked at, which happens once. */
  hasFundsDecided: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    referrals: Referral[];
    /** What referrers have chosen to earn, oldest first. */
    referrerChoices: { customerId: string; rewardType: RewardSelectionRewardType; updatedAt: string }[];
    /** Customers for whom the programme is switched off. */
    pausedReferrers: string[];
  }
}

export const isMgmOn = ({ state }: Bank, customerId: string) => !state.pausedReferrers.includes(customerId);

/** The owner of a code that still brings rewards. */
export const findReferrer = (bank: Bank, code: string): Customer | undefined =>
  Object.values(bank.state.customers).find(
    ({ id, extendedStatus }) => extendedStatus === 'ACTIVE' && referralCodeOf(id) === code && isMgmOn(bank, id),
  );

/** The last of its days counts as a whole, at whatever hour the friend has joined. */
const endOf = ({ joinedAt }: Referral, { days }: Challenge) => startOfDay(addDays(dayOf(joinedAt), days + 1));

const isStillHere = (bank: Bank, customerId: string) =>
  findMainAccount(bank, customerId)?.status === AccountStatus.Open;

/** Nothing more is earned from a friend who has left the bank. */
export const isOpen = (bank: Bank, referral: Referral) =>
  isStillHere(bank, referral.refereeId) &&
  CHALLENGES.some(
    (challenge) => !isIn(referral.rewards, challenge) && endOf(referral, challenge) > bank.clock.now().toISOString(),
  );

/** From the moment that the bank accepts somebody who applied with a customer's code. */
export function startReferral(
  bank: Bank,
  referrer: Customer,
  referee: Customer,
  refereeChoice: RewardSelectionRewardType = 'CASH',
): void {
  if (referrer.id === referee.id) return;
  const referral: Referral = {
    id: randomUUID(),
    referrerId: referrer.id,
    refereeId: referee.id,
    name: [referee.firstName, referee.lastName && `${referee.lastName[0]}.`].filter(Boolean).join(' '),
    joinedAt: bank.clock.now().toISOString(),
    refereeChoice,
    rewards: [],
    refereeRewards: [],
    hasFundsDecided: false,
  };
  bank.state.referrals.push(referral);
  if (isStillHere(bank, referrer.id)) notifyFriendJoined(bank, referral);
}

export const choiceOf = ({ state }: Bank, referrerId: string) =>
  state.referrerChoices.findLast(({ customerId }) => customerId === referrerId)?.rewardType ?? 'CASH';

function pay(
  bank: Bank,
  customerId: string,
  { cash, miles }: Challenge['referee'],
  choice: RewardSelectionRewardType,
): Pick<EarnedReward, 'currency' | 'amount'> | undefined {
  const account = findMainAccount(bank, customerId);
  if (account?.status !== AccountStatus.Open) return undefined;
  const isInMiles = choice === 'ZEPHYR' && miles !== undefined;
  const [unit, to, amount] = isInMiles
    ? (['ZEPHYR', milesAccountId(customerId), String(miles)] as const)
    : (['HKD', account.id, cash] as const);
  book(
    bank,
    { from: BankAccounts.rewards, to, unit, amount },
    {
      __typename: 'ActivityUnifiedTransaction',
      transactionType: 'LOYALTY_REWARD',
      customerId,
      category: isInMiles ? 'Zephyr' : 'Promotions',
      movement: 'CREDIT',
    },
  );
  return { currency: unit, amount };
}

const isIn = (rewards: readonly EarnedReward[], { id }: Challenge) =>
  rewards.some(({ challengeId }) => challengeId === id);

/** Each challenge pays either side once. */
function complete(bank: Bank, referral: Referral, challenge: Challenge): void {
  const { referrerId, refereeId, refereeChoice, rewards, refereeRewards } = referral;
  const record = { challengeId: challenge.id, currency: 'HKD', amount: '0' } as const;
  if (!isIn(refereeRewards, challenge)) {
    refereeRewards.push({ ...record, ...pay(bank, refereeId, challenge.referee, refereeChoice) });
  }
  if (isIn(rewards, challenge)) return;
  const paid = pay(bank, referrerId, challenge.referrer, choiceOf(bank, referrerId));
  rewards.push({ ...record, ...paid });
  if (paid) notifyReferralReward(bank, referral);
}

/** What has been spent in time for a challenge, and kept. */
const spentFor = (bank: Bank, referral: Referral, challenge: Challenge) =>
  spentByCard(bank, referral.refereeId, { from: referral.joinedAt, until: endOf(referral, challenge) });

const referralOf = ({ state }: Bank, friendId: string) =>
  state.referrals.find(({ refereeId }) => refereeId === friendId);

const SPENDING_CHALLENGES = CHALLENGES.filter(({ id }) => id !== 'NEW_FUND');

/** Looks at what a new customer has spent since they joined. What was bought in time may settle later. */
export function countPurchase(bank: Bank, { customerId, timestamp }: Purchase): void {
  const referral = referralOf(bank, customerId);
  if (!referral) return;
  for (const challenge of SPENDING_CHALLENGES) {
    if (endOf(referral, challenge) > timestamp && spentFor(bank, referral, challenge).gte(challenge.amount)) {
      complete(bank, referral, challenge);
    }
  }
}

/** A refund that undoes a challenge takes the rewards of both back. They can be earned again in the days that are left. */
export function countRefund(bank: Bank, customerId: string): void {
  const referral = referralOf(bank, customerId);
  if (!referral) return;
  const goesBack = (ownerId: string, { challengeId, currency: unit, amount }: EarnedReward) => {
    const challenge = SPENDING_CHALLENGES.find(({ id }) => id === challengeId);
    const accountId = unit === 'ZEPHYR' ? milesAccountId(ownerId) : findMainAccount(bank, ownerId)?.id;
    if (!challenge || !accountId || amount === '0') return false;
    if (spentFor(bank, referral, challenge).gte(challenge.amount)) return false;
    takeBackWhole(bank, { customerId: ownerId, accountId, unit, amount });
    return true;
  };
  referral.refereeRewards = referral.refereeRewards.filter((reward) => !goesBack(referral.refereeId, reward));
  // A referrer who has left keeps what they took along.
  if (!isStillHere(bank, referral.referrerId)) return;
  const left = referral.rewards.filter((reward) => !goesBack(referral.referrerId, reward));
  if (left.length < referral.rewards.length) notifyReferralUndone(bank, referral);
  referral.rewards = left;
}

/** New funds count if they are still there when their days are over. */
export function* dueFundChecks(bank: Bank): Iterable<DueWork> {
  const challenge = CHALLENGES.find(({ id }) => id === 'NEW_FUND');
  if (!challenge) return;
  for (const referral of bank.state.referrals) {
    if (referral.hasFundsDecided) continue;
    yield {
      at: endOf(referral, challenge),
      run() {
        referral.hasFundsDecided = true;
        const held = totalInHkd(bank, savingsOf(bank, referral.refereeId));
        if (held.gte(challenge.amount)) complete(bank, referral, challenge);
      },
    };
  }
}
