/*
 * Runs the hook against a local bank, first with the referral programme running and then with it
 * switched off. The first part reads the code out of the shared text, the second expects no
 * handler.
 */
import { waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import * as sharing from '#/platform/share/shareMessage';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { useOnPressShare } from './useOnPressShare';

const bank = withLocalBank();

test('a post is shared with the customer’s code, unless nobody can use it', async () => {
  // Replaces the real sharing and records the text it is given.
  const share = jest.spyOn(sharing, 'shareMessage').mockResolvedValue(undefined);
  const store = await bindAs(bank, 'ada');
  const open = () => renderHookWithApp(() => useOnPressShare('post', 'Join with {referralCode}.'), { store });
  const running = await open();
  await waitFor(() => expect(running.result.current).toBeDefined());
  await running.result.current?.();
  expect(share.mock.lastCall?.[0]).toMatch(/^Join with [A-Z2-9]{7}\.$/);
  await running.unmount();

  await createPracticeClient(bank.url).scenario('ada', 'referral-off');
  // Drops the answers of the first part, so that the second has to ask the bank again.
  await apolloClient.clearStore();
  const paused = await open();
  // The hook is also undefined while it loads. Only once both answers are in the cache does
  // undefined show that the pause is the cause.
  const answers = { mgmCurrentCampaign: expect.anything(), mgmProfile: expect.anything() };
  await waitFor(() => expect(apolloClient.cache.extract()).toMatchObject({ ROOT_QUERY: answers }));
  expect(paused.result.current).toBeUndefined();
});
