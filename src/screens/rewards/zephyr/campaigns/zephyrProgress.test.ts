/*
 * Checks which card campaigns still await their miles, and how card and investment campaigns
 * become progress items. The clock is frozen just after midnight in Hong Kong, so that a day or
 * month counted in UTC would give different results.
 */
import { InvestmentZephyrCampaignType } from '#/core/graphql/schema.generated';
import {
  facadeCashbackCampaignToProgressDataType,
  facadeInvestmentsCampaignToProgressDataType,
  getNotYetRewardedZephyrCampaigns,
} from './zephyrProgress';

// 17:00 UTC on 30 January is 01:00 on 31 January in Hong Kong, eight hours ahead.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-30T17:00:00Z') }));

const past = '2027-01-30T16:59:00Z';
const future = '2027-01-30T17:01:00Z';

// In the rows with a record the two dates lie on opposite sides of now, so reading the wrong one
// would flip the result.
test.each([
  [undefined, false],
  [{ isZephyrLegacyCampaign: true, mileageRewardDate: future, appVisibilityEndDate: past }, true],
  [{ isZephyrLegacyCampaign: true, mileageRewardDate: past, appVisibilityEndDate: future }, false],
  [{ isZephyrLegacyCampaign: false, mileageRewardDate: past, appVisibilityEndDate: future }, true],
  [{ isZephyrLegacyCampaign: false, mileageRewardDate: future, appVisibilityEndDate: past }, false],
])('miles of %j are still to come: %s', (customerEligibleSpendRecord, isKept) => {
  expect(getNotYetRewardedZephyrCampaigns([{ customerEligibleSpendRecord }])).toHaveLength(isKept ? 1 : 0);
});

const texts = {
  spendProgressTitle: 'Invest',
  spendProgressSubTitle: '',
  bottomText: 'Spend more',
  spendAchievedPendingRewardsTooltip: 'Soon',
};
/**
 * There is no mileageRewardValue here, which is why rewardValue is expected to be 0.
 */
const campaign = {
  campaignId: 'c',
  targetSpend: 10_000,
  milesEarned: 1500,
  hasPendingRewards: false,
  endDate: '2027-03-01T15:59:59.999Z',
};

// From 31 January to 1 March is 29 days, as February 2027 has 28. Usage has no period end, yet its
// text still counts to the campaign's end.
test.each([
  // It is already the 31st in Hong Kong, and the month ends tonight.
  [InvestmentZephyrCampaignType.BonusUsage, 'rolling basis', '2027-01-31T15:59:59.999Z', '0'],
  [InvestmentZephyrCampaignType.Usage, 'rolling basis', undefined, '29'],
  [InvestmentZephyrCampaignType.Acquisition, 'active', '2027-03-01T15:59:59.999Z', '29'],
])('%s is %s and counts down to %s', (type, status, periodEndDate, endDate) => {
  expect(facadeInvestmentsCampaignToProgressDataType(type, campaign, texts)).toMatchObject({
    status,
    periodEndDate,
    subtitle: { values: { milesEarned: '1,500', targetSpend: '10,000', rewardValue: '0', endDate } },
    tooltip: undefined,
  });
});

test('the last month of a monthly campaign ends with it', () => {
  // The Hong Kong month would run to 31 March, so the campaign's own end on 1 March has to win.
  jest.setSystemTime(new Date('2027-03-01T10:00:00Z'));
  const item = facadeInvestmentsCampaignToProgressDataType(InvestmentZephyrCampaignType.BonusUsage, campaign, texts);
  expect(item?.periodEndDate).toBe('2027-03-01T15:59:59.999Z');
});

/**
 * The last millisecond of 30 January in Hong Kong, about an hour before the frozen clock.
 */
const yesterday = '2027-01-30T15:59:59.999Z';
const tonight = '2027-01-31T15:59:59.999Z';

// Being one dollar short matters once the campaign is over: 9,999 is missed, while 10,000 keeps
// the normal text.
test.each([
  [yesterday, 9999, 'cards.zephyr.campaign.missed'],
  [yesterday, 10_000, 'Spend more'],
  [tonight, 9999, 'Spend more'],
])('a card campaign until %s with %s HKD spent says “%s”', (endDate, totalEligibleSpend, key) => {
  const item = facadeCashbackCampaignToProgressDataType(
    {
      __typename: 'ZephyrCampaign',
      campaignId: 'c',
      targetSpend: 10_000,
      mileageRewardValue: 500,
      startDate: past,
      endDate,
      customerEligibleSpendRecord: {
        __typename: 'ZephyrSpendRecord',
        totalEligibleSpend,
        isZephyrLegacyCampaign: false,
        mileageRewardDate: future,
        appVisibilityEndDate: future,
      },
    },
    { thumbnailUrl: '', ...texts },
  );
  expect(item.bottomText?.key).toBe(key);
});
