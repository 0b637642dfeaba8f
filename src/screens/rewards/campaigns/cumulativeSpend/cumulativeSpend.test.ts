/*
 * Checks how spending, paid tiers and the end date turn into the status and the texts of a
 * progress item. Each row builds a campaign with two tiers, converts it at one fixed moment and
 * compares three fields of the result.
 */
import { facadeToRewardProgressDataType } from './facadeToRewardProgressDataType';

const TEXTS = {
  title: 'Spend',
  earned: 'earned {earned}',
  description: 'spend {thresholdValue}',
  hasSpend: '{remaining} more',
};
/**
 * Fixed, so that the end dates in the rows stay before or after it on whatever day the test runs.
 */
const NOW = Date.parse('2026-05-10T00:00:00.000Z');

/** Tiers of 3,000 and 8,000. */
const progress = (spent: number, rewarded: number) => ({
  rewardTiers: [3000, 8000].map((thresholdValue, index) => ({
    __typename: 'CumulativeSpendTier' as const,
    id: String(index),
    thresholdValue,
    rewardValue: thresholdValue / 100,
  })),
  rewardTierProgresses: [3000, 8000].map((thresholdValue, index) => ({
    __typename: 'CumulativeSpendTierProgress' as const,
    tierId: String(index),
    currentValue: Math.min(spent, thresholdValue),
    rewardedAt: index < rewarded ? '2026-05-09T00:00:00.000Z' : null,
  })),
});

// At 9,000 spent with one tier paid, the value of the second tier is capped at 8,000 and nothing
// remains, so the plain description shows. With both paid, 30 and 80 add up to 110.
test.each([
  [0, 0, '2026-06-01', { subtitle: 'spend 3,000', status: 'active' }],
  [1200, 0, '2026-06-01', { subtitle: '1,800 more', status: 'active' }],
  [88.8, 0, '2026-06-01', { subtitle: '2,911.20 more', status: 'active' }],
  [4000, 1, '2026-06-01', { subtitle: '4,000 more', bottomText: 'earned 30', status: 'active' }],
  [9000, 1, '2026-06-01', { subtitle: 'spend 8,000', bottomText: 'earned 30', status: 'active' }],
  [9000, 2, '2026-06-01', { subtitle: 'earned 110', status: 'completed' }],
  [4000, 1, '2026-05-09', { subtitle: 'earned 30', status: 'completed' }],
  [1200, 0, '2026-05-09', { subtitle: undefined, status: 'failed' }],
])('after %p spent and %p tiers paid, until %s', (spent, rewarded, campaignEndsAt, shown) => {
  const campaign = {
    id: 'a',
    campaignStartsAt: '',
    campaignEndsAt,
    promoCampaignCustomerProgress: progress(spent, rewarded),
  };
  const { subtitle, bottomText, status } = facadeToRewardProgressDataType(campaign, TEXTS, NOW);
  expect({ subtitle: subtitle?.key, bottomText: bottomText?.key, status }).toEqual({ bottomText: undefined, ...shown });
});
