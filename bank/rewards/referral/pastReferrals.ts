/*
 * Gives Ada a history of three referrals, from one table that feeds both the referrals and the
 * postings behind their rewards, so that the two agree. The days fit the challenges' limits:
 * Jasper joined 212 days ago and earned FIRST_SPEND 196 days ago, on day 16 of 30.
 */
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { CHALLENGES, type Challenge } from './programme.ts';
import type { Referral } from './referrals.ts';

type Past = { name: string; daysAgo: number; refereeId?: string; earned: { id: Challenge['id']; daysAgo: number }[] };

/** Friends who have left the bank since are known by their names only. */
const FRIENDS_OF_ADA: readonly Past[] = [
  {
    name: 'Jasper T.',
    daysAgo: 212,
    earned: [
      { id: 'FIRST_SPEND', daysAgo: 196 },
      { id: 'SPENDING', daysAgo: 151 },
    ],
  },
  {
    name: 'Hoi Yan C.',
    daysAgo: 118,
    earned: [
      { id: 'FIRST_SPEND', daysAgo: 103 },
      { id: 'NEW_FUND', daysAgo: 88 },
    ],
  },
  { name: 'Ben W.', daysAgo: 8, refereeId: CAST.ben.id, earned: [] },
];

/**
 * What the referrer gets, in cash: 200, 100 or 150.
 */
const amountOf = (id: Challenge['id']) => CHALLENGES.find((challenge) => challenge.id === id)?.referrer.cash ?? '0';

/** The postings behind the rewards below. */
export const ADAS_REWARDS = FRIENDS_OF_ADA.flatMap(({ earned }) =>
  earned.map(({ id, daysAgo }) => ({ daysAgo, amount: amountOf(id) })),
);

/**
 * Only Ben still has a customer id, so the others get one like former-1 and count as decided on
 * new funds. Ben joined 8 days ago, and his 30 days are still running.
 */
export const pastReferrals = ({ clock }: Bank): Referral[] =>
  FRIENDS_OF_ADA.map(({ name, daysAgo, refereeId, earned }, index) => ({
    id: `referral-${index + 1}`,
    referrerId: CAST.ada.id,
    refereeId: refereeId ?? `former-${index + 1}`,
    name,
    joinedAt: later(clock.now(), -daysAgo * DAY),
    // As Ben's application says. It pays the others nothing more.
    refereeChoice: 'ZEPHYR',
    rewards: earned.map(({ id }) => ({ challengeId: id, currency: 'HKD', amount: amountOf(id) })),
    refereeRewards: [],
    hasFundsDecided: refereeId === undefined,
  }));
