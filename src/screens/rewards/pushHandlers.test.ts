/*
 * Checks reward pushes from the message code to the page they open. Each case goes through press,
 * which finds the handler in rewardPushes, runs it with a mocked open and returns the recorded
 * calls, so the registration is tested along with the handler. Cases with missing data also look
 * for the log entry in the outbox.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { KivPlusPlanType } from '#/core/graphql/schema.generated';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { setKivPlusInfo } from '#/domain/rewards/kivPlus/kivPlusSlice';
import { outbox } from '#/platform/standIns/outbox';
import { createTestStore } from '#testing/createTestStore';
import { rewardPushes } from './rewardPushes';

/**
 * Each call gets a fresh store unless one is passed in, as the last test does to read the state
 * afterwards.
 */
async function press(messageCode: string, data: Record<string, string> = {}, flags = {}, store = createTestStore()) {
  store.dispatch(setCustomerFeatureFlags(flags));
  const open = jest.fn();
  // An entry is a function that has to be called and awaited to get the handler. A code without an
  // entry leads to an empty list of calls.
  const handle = await rewardPushes?.[messageCode]?.();
  const answer = handle?.({ messageCode, data }, { open, navigateToDashboard: jest.fn() });
  // Some handlers open their page at once, others return a thunk. Without this dispatch the
  // scratch card page would never be opened.
  if (typeof answer === 'function') await store.dispatch(answer);
  return open.mock.calls;
}

// Each row holds the code, the payload and the arguments of the one expected call. toEqual ignores
// undefined properties, so {} matches the campaignId that SCRATCH_CARD passes on as undefined.
test.each([
  ['ZEPHYR_TRANSACTION', { transaction_id: 't1' }, ['ActivityDetailByOriginalId', { id: 't1' }]],
  ['LUMEN_POINT_CREDIT', { transactionId: 't2' }, ['ActivityDetailByOriginalId', { id: 't2' }]],
  ['ZEPHYR_CAMPAIGN', { campaign_id: 'c3' }, ['ZephyrCashbackCampaignDetailScreen', { campaignId: 'c3' }]],
  [
    'ZEPHYR_CAMPAIGN',
    { campaign_id: 'c4', campaign_type: 'USAGE' },
    ['ZephyrInvestmentCampaignDetailScreen', { campaignId: 'c4' }],
  ],
  ['MGM_REFEREE_ONBOARD', {}, ['DiscoverMGMDetailScreen', { source: 'PushNotification' }]],
  ['SCRATCH_CARD', {}, ['DiscoverScratchCardsScreen', {}]],
  [
    'SCRATCH_CARD_V2',
    { campaignId: 'c1' },
    [
      'DiscoverFeatured',
      {
        featuredPostMetadata: { scratchCardCampaignId: 'c1' },
        navAnimation: 'FROM_BOTTOM',
        source: 'Notification - Scratch Card',
      },
    ],
  ],
])('%s opens its page', async (code, data, target) => {
  expect(await press(code, data)).toEqual([target]);
});

test.each([
  ['ZEPHYR_TRANSACTION', { transactionId: 'in the wrong field' }],
  ['LUMEN_POINT_CREDIT', {}],
  ['SCRATCH_CARD_V2', {}],
])('%s without its id opens nothing, and is logged', async (code, data) => {
  // The outbox is shared by the cases, so it is emptied in place to keep an earlier log entry from
  // satisfying the check.
  outbox.length = 0;
  expect(await press(code, data)).toEqual([]);
  expect(JSON.stringify(outbox)).toContain(`notification with code: ${code}`);
});

test('the first scratch cards can be switched off', async () => {
  expect(await press('SCRATCH_CARD', {}, { disable_scratch_card_v1: { enabled: true } })).toEqual([]);
});

test('the message that a plan has ended opens a page that knows of it', async () => {
  const store = createTestStore();
  store.dispatch(setKivPlusInfo(KivPlusPlanType.KivPlus));
  // The store starts with a plan and the mocked query answers once with none, so hasKivPlus turns
  // false only if the handler has fetched again.
  jest.spyOn(apolloClient, 'query').mockResolvedValueOnce({ data: { kivPlusInfo: null } } as never);
  expect(await press('KIV_PLUS_ENDED', {}, {}, store)).toEqual([['KivPlusBenefitScreen']]);
  expect(store.getState().kivPlus.hasKivPlus).toBe(false);
});
