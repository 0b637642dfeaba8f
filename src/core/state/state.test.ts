import { Appearance } from 'react-native';
import { createTestStore } from '#testing/createTestStore';
import { AuthLevel } from './AuthLevel';
import { resetStateAfterLogout } from './actionHelpers';
import { checkLastInitializeTime, setTheme } from './appActions';
import {
  resetCustomerAppState,
  setAppLocale,
  setFeatureCardsOrder,
  setLastAccessCheckTime,
  subscribeNotification,
} from './appSlice';
import { getWebSessionId, isLoggedInSelector } from './authSelectors';
import { setAuthAfterLogin, setIdxDeviceId, setRefreshAccessToken, setWebSessionCount } from './authSlice';

const tokens = { accessToken: 'access', idToken: 'id', refreshToken: 'refresh', tokenId: 'session' };

let store: ReturnType<typeof createTestStore>;

beforeEach(() => {
  jest.useFakeTimers();
  store = createTestStore();
});
afterEach(() => jest.useRealTimers());

test('a logout keeps what describes the phone and the run, and nothing of the customer', () => {
  store.dispatch(setIdxDeviceId('phone'));
  store.dispatch(setWebSessionCount(42));
  store.dispatch(setAppLocale('zh-Hant'));
  store.dispatch(subscribeNotification('ForcedCustomerLogoutEvent', () => {}));
  const before = store.getState();
  store.dispatch(setAuthAfterLogin({ ...tokens, authLevel: AuthLevel.Acr1 }));
  store.dispatch(setFeatureCardsOrder(['credit']));
  store.dispatch(subscribeNotification('CustomerProfileUpdatedEvent', () => {}));

  store.dispatch(resetStateAfterLogout());
  store.dispatch(resetCustomerAppState());

  expect(store.getState().auth).toEqual({ ...before.auth, logoutCount: 1 });
  expect(store.getState().app).toEqual(before.app);
});

test('a renewal that brings only an access token keeps the other two', () => {
  store.dispatch(setAuthAfterLogin({ ...tokens, authLevel: AuthLevel.Acr1 }));
  store.dispatch(setRefreshAccessToken({ accessToken: 'newer' }));
  expect(store.getState().auth).toMatchObject({ token: 'newer', idToken: 'id', refreshToken: 'refresh' });
});

test.each([
  [AuthLevel.PreAcr0, false],
  [AuthLevel.Acr0, false],
  [AuthLevel.Acr1, true],
])('a token of level %s is a login: %s', (authLevel, isLoggedIn) => {
  store.dispatch(setAuthAfterLogin({ ...tokens, authLevel }));
  expect(isLoggedInSelector(store.getState())).toBe(isLoggedIn);
});

test('a wiped phone still has a web session id', () => {
  store.dispatch(setWebSessionCount(null));
  expect(getWebSessionId(store.getState())).toBe('000001');
});

test.each([
  [null, true],
  [119_999, false],
  [120_000, true],
])('%s ms after a maintenance check another is due: %s', (age, isDue) => {
  store.dispatch(setLastAccessCheckTime(age === null ? null : new Date(Date.now() - age)));
  expect(store.dispatch(checkLastInitializeTime())).toBe(isDue);
});

test('the system theme is the phone’s', () => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  store.dispatch(setTheme('system'));
  expect(store.getState().app.theme).toBe('dark');
});
