/*
 * Turns the challenges of a campaign into the slugs of their timeline texts, leaving out those
 * that don't pay or have no bonus type. The order of the challenges is kept.
 */
import { RewardTypes } from '#/core/graphql/schema.generated';
import type { MgmCampaignQuery } from '../page/mgmPage.generated';

export type MgmChallenge = NonNullable<MgmCampaignQuery['mgmCurrentCampaign']>['challenges'][number];
type Challenge = Pick<MgmChallenge, 'criteria' | 'refereeReward' | 'referrerReward'>;

/**
 * SPENDING becomes mgm_SPENDING_timeline_v2 for the referrer and mgm_SPENDING_REFEREE_timeline_v2
 * for the referee.
 */
export const mapAdditionBonusTypeToSlug = (bonusType: string, isReferee: boolean) =>
  `mgm_${bonusType}${isReferee ? '_REFEREE' : ''}_timeline_v2`;

/** Whether it pays either side in the way that it promises. */
function pays({ refereeReward, referrerReward }: Challenge): boolean {
  const sides = [refereeReward, referrerReward];
  const hasCash = sides.some(({ rewardAmount }) => Boolean(rewardAmount));
  const hasMiles = sides.some(({ rewardMileage }) => Boolean(rewardMileage));
  // The referee's type decides for both sides, but an amount on either side is enough: Cash with 0
  // for the referee and 100 for the referrer passes.
  switch (refereeReward.type) {
    case RewardTypes.Cash:
      return hasCash;
    case RewardTypes.Zephyr:
      return hasMiles;
    case RewardTypes.UserSelection:
      return hasCash || hasMiles;
    default:
      return false;
  }
}

export const getSlugs = (challenges: readonly Challenge[], isReferee: boolean): string[] =>
  challenges.filter(pays).flatMap(({ criteria: { additionalBonusType } }) => {
    // flatMap swallows the empty array, so no gap is left.
    return additionalBonusType ? mapAdditionBonusTypeToSlug(additionalBonusType, isReferee) : [];
  });
