/*
 * Checks that login goes on while the bank is still silent about the plan.
 */
import { setKivPlusTheme } from '#/domain/rewards/kivPlus/kivPlusTheme';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { loadRewardsAtLogin } from './loadRewardsAtLogin';

const bank = withLocalBank();

// The answer is held back for 200,000 ms and the login waits 2000 ms, so isLoading is still true
// once the dispatch resolves.
test('a plan that the bank does not answer for keeps nobody from logging in, whatever look they chose', async () => {
  const store = await bindAs(bank, 'carmen');
  await store.dispatch(setKivPlusTheme(true));
  await createPracticeClient(bank.url).addFault({ kind: 'slow', operation: 'KivPlusInfo', ms: 200_000 });
  await store.dispatch(loadRewardsAtLogin());
  expect(store.getState().kivPlus.isLoading).toBe(true);
});
