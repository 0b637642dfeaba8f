/*
 * Checks how a period is written in two languages, and which past choice of a referrer's reward
 * counts. The first needs a store for the locale, the second is a plain function over a list.
 */
import { act } from '@testing-library/react-native';
import { RewardSelectionCodeType } from '#/core/graphql/schema.generated';
import { setAppLocale } from '#/core/state/appSlice';
import { SupportedLanguages } from '#/core/texts/languages';
import { getLatestReferrerSelection } from '#/screens/rewards/referral/useRewardSelection';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePeriodTime } from './usePeriodTime';

// A shared year is written once, last in English and first in Chinese. A single day appears once,
// whatever its times, and a missing end gives an empty text.
test.each([
  ['2026-03-01', '2026-04-30', '1 Mar - 30 Apr 2026', '2026年3月1日 - 4月30日'],
  ['2026-12-01', '2027-01-31', '1 Dec 2026 - 31 Jan 2027', '2026年12月1日 - 2027年1月31日'],
  ['2026-12-01T00:00', '2026-12-01T23:59', '1 Dec 2026', '2026年12月1日'],
  ['2026-12-01', undefined, '', ''],
])('the period from %s to %s', async (start, end, english, chinese) => {
  const { result, store } = await renderHookWithApp(() => usePeriodTime(start, end));
  expect(result.current).toBe(english);
  await act(async () => store.dispatch(setAppLocale(SupportedLanguages.ZhHant)));
  expect(result.current).toBe(chinese);
});

/**
 * Counts as a referrer's choice by default; more is spread last, so a case can override that.
 */
const choice = (rewardType: string | null, updatedAt: string, more = {}) => ({
  __typename: 'RewardSelectionHistory' as const,
  codeType: RewardSelectionCodeType.MgmCode,
  campaignId: 'REFERRER',
  updatedAt,
  rewardType,
  ...more,
});

// An empty text means a choice without a reward type, null that no entry counts.
test.each([
  [
    'the newest',
    [choice('CASH', '2026-01-02'), choice('ZEPHYR', '2026-01-03'), choice('CASH', '2026-01-01')],
    'ZEPHYR',
  ],
  ['the first of two that are equally new', [choice('CASH', '2026-01-02'), choice('ZEPHYR', '2026-01-02')], 'CASH'],
  ['one without a kind', [choice(null, '2026-01-02')], ''],
  [
    'none that belongs to another code or side',
    [
      choice('CASH', '2026-01-02', { codeType: RewardSelectionCodeType.CampaignCode }),
      choice('CASH', '2026-01-02', { campaignId: 'REFEREE' }),
      null,
    ],
    null,
  ],
])('the choice that counts is %s', (_case, items, expected) => {
  expect(getLatestReferrerSelection(items)).toBe(expected);
});
