import { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';

export const MAX_ENROLMENTS = 3;

type Limits = { minAmount: number; balance: number; newFundAmount: number };

export function findAmountProblem(amount: number | undefined, { minAmount, balance, newFundAmount }: Limits) {
  if (amount === undefined || amount < minAmount) return 'belowMinimum';
  if (amount > newFundAmount) return 'aboveNewFunds';
  return amount > balance ? 'aboveBalance' : undefined;
}

type Standing = {
  enrolmentCount: number;
  rewardType: CasaNewFundCampaignRewardType;
  membership: { hasError: boolean; data?: unknown };
};

export function findObstacle({ enrolmentCount, rewardType, membership }: Standing) {
  if (enrolmentCount >= MAX_ENROLMENTS) return 'maximum';
  if (rewardType !== CasaNewFundCampaignRewardType.Zephyr) return undefined;
  if (membership.hasError) return 'milesError';
  return membership.data ? undefined : 'noMembership';
}
