import { Decimal } from 'decimal.js';
import type { MgmProfileQuery } from '#/domain/rewards/referral/referral.generated';

export type Friend = MgmProfileQuery['mgmProfile']['friends'][number];

/** The kinds of challenge that a referrer's rewards come from. */
export const MGMReferrerRewardFilterOption = { SPENDING: 'spending', DEPOSIT: 'deposit' } as const;
export type MGMReferrerRewardFilterOption =
  (typeof MGMReferrerRewardFilterOption)[keyof typeof MGMReferrerRewardFilterOption];

const kindOf = (challengeId: string): MGMReferrerRewardFilterOption =>
  challengeId === 'NEW_FUND' ? MGMReferrerRewardFilterOption.DEPOSIT : MGMReferrerRewardFilterOption.SPENDING;

export const sumRewards = (friends: readonly Friend[], currency: 'HKD' | 'ZEPHYR'): number =>
  friends
    .flatMap(({ rewards }) => rewards)
    .filter((reward) => reward.currency === currency)
    .reduce((total, { amount }) => total.plus(amount), new Decimal(0))
    .toNumber();

export const countChallenges = (friends: readonly Friend[], kind: MGMReferrerRewardFilterOption): number =>
  friends.flatMap(({ rewards }) => rewards).filter(({ challengeId }) => kindOf(challengeId) === kind).length;
