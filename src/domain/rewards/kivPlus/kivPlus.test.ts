import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { fetchKivPlusInfo } from './fetchKivPlusInfo';
import { getDateStrings } from './getDateStrings';
import { setKivPlusTheme } from './kivPlusTheme';

const bank = withLocalBank();

test('a plan and its look outlast a failed reading, but not the session, even when an answer comes late', async () => {
  const store = await bindAs(bank, 'carmen');
  const { kivPlus: none } = createTestStore().getState();
  const state = () => ({ ...store.getState().kivPlus, isDark: store.getState().app.enableKivPlusDarkMode });
  await store.dispatch(fetchKivPlusInfo());
  await store.dispatch(setKivPlusTheme(true));
  expect(state()).toMatchObject({ hasKivPlus: true, hasPreviousKivPlus: true, isDark: true });

  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'KivPlusInfo' });
  await store.dispatch(fetchKivPlusInfo());
  expect(state()).toMatchObject({ hasKivPlus: true, hasError: true, isLoading: false, isDark: true });

  const late = store.dispatch(fetchKivPlusInfo());
  await store.dispatch(logoutCustomer());
  await late;
  expect(state()).toEqual({ ...none, isDark: false });
});

test('the texts about a month name its last day, and yesterday by the calendar of Hong Kong', () => {
  jest.useFakeTimers({ now: new Date('2024-02-29T17:00:00Z') });
  expect(getDateStrings(2, 2024)).toMatchObject({
    isCurrentMonthYear: 'false',
    monthNum: '2',
    endOfMonthDateNum: '29',
    nowDateNum: '1',
    yesterdayDateNum: '29',
  });
  expect(getDateStrings(3, 2024).isCurrentMonthYear).toBe('true');
  jest.useRealTimers();
});
