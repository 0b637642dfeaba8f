/*
 * Drives fetchKivPlusInfo, setKivPlusTheme and logoutCustomer against a local bank, and looks at
 * the kivPlus slice together with the dark flag from the app slice.
 */
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { fetchKivPlusInfo } from './fetchKivPlusInfo';
import { setKivPlusTheme } from './kivPlusTheme';

const bank = withLocalBank();

test('a plan and its look outlast a failed reading, but not the session, even when an answer comes late', async () => {
  const store = await bindAs(bank, 'carmen');
  // Taken from an untouched store, so the last check compares with the initial state.
  const { kivPlus: none } = createTestStore().getState();
  const state = () => ({ ...store.getState().kivPlus, isDark: store.getState().app.enableKivPlusDarkMode });
  await store.dispatch(fetchKivPlusInfo());
  await store.dispatch(setKivPlusTheme(true));
  expect(state()).toMatchObject({ hasKivPlus: true, hasPreviousKivPlus: true, isDark: true });

  // The dropped answer ends in the catch branch, which touches neither the plan nor the flag.
  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'KivPlusInfo' });
  await store.dispatch(fetchKivPlusInfo());
  expect(state()).toMatchObject({ hasKivPlus: true, hasError: true, isLoading: false, isDark: true });

  // Not awaited yet: the reading notes logoutCount before the logout starts, so its answer finds
  // another count and is thrown away.
  const late = store.dispatch(fetchKivPlusInfo());
  await store.dispatch(logoutCustomer());
  await late;
  expect(state()).toEqual({ ...none, isDark: false });
});
