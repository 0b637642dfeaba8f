import { waitFor } from '@testing-library/react-native';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { IAMService } from '#/auth/identity/IAMService';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { ThreatMetrixService } from '#/platform/deviceRisk/ThreatMetrixService';
import { httpClient } from '#/platform/http/httpClient';
import { secureStore } from '#/platform/storage/secureStore';
import { bindAs } from '#testing/bindAs';
import { setConfig, withLocalBank } from '#testing/localBank';
import { CAST_PASSCODE } from '../../../bank/customer/cast.ts';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { Login } from './Login';
import { loginWithPasscode } from './loginCustomer';
import { leaveOpenedLogin, openLogin } from './openedLogin';

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);

let store: Awaited<ReturnType<typeof bindAs>>;

/** As the first digit does. Resolves when the bank waits for the passcode, or has refused. */
async function typeFirstDigit() {
  const open = jest.spyOn(IAMService, 'openPasscodeLogin');
  store.dispatch(openLogin());
  await waitFor(() => expect(open).toHaveBeenCalled());
  await Promise.allSettled([open.mock.results[0]?.value]);
  open.mockRestore();
}

const isLoggedIn = () => store.getState().app.currentSwitchRoute === 'LoggedInStack';

beforeEach(async () => {
  await practice().reset();
});
afterEach(() => jest.restoreAllMocks());

test('an authenticator that does not answer fails one login, and not the next', async () => {
  jest.useFakeTimers();
  jest
    .spyOn(RNDaon, 'singleShotAuthenticate')
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue({ response: 'signed' });
  const proofs = Promise.allSettled([Login.resolveLocalSilentChallenge(), Login.resolveLocalSilentChallenge()]);
  await jest.advanceTimersByTimeAsync(15_000);
  jest.useRealTimers();
  expect(await proofs).toMatchObject([
    { reason: { errorCode: DaonErrorCodes.Generic } },
    { value: { response: 'signed' } },
  ]);
});

describe.each([
  ['ForgeRock', false, '/am/json/authenticate'],
  ['Keycloak', true, '/keycloak/auth'],
])('on %s', (_, enableKeycloak, address) => {
  beforeEach(async () => {
    setConfig({ enableKeycloak });
    store = await bindAs(bank, 'ada');
    await store.dispatch(logoutCustomer());
  });

  test('the phone proves itself once for each passcode, also after a wrong one', async () => {
    const provePhone = jest.spyOn(Login, 'resolveLocalSilentChallenge');
    await typeFirstDigit();
    await store.dispatch(loginWithPasscode('135791'));
    expect(store.getState().auth.passcodeRetriesRemaining).toBe(4);

    await typeFirstDigit();
    await store.dispatch(loginWithPasscode(CAST_PASSCODE));
    expect([isLoggedIn(), provePhone.mock.calls.length]).toEqual([true, 2]);
  });

  test('a phone that is full can be linked and log in, as often as the customer likes', async () => {
    jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('Full.'));
    store = await bindAs(bank, 'ada');
    await store.dispatch(logoutCustomer());
    for (const _ of ['first', 'second']) {
      await store.dispatch(loginWithPasscode(CAST_PASSCODE));
      expect(isLoggedIn()).toBe(true);
      await store.dispatch(logoutCustomer());
    }
  });

  test('a phone whose busy keychain refuses each value once is linked for good', async () => {
    const store = secureStore.set;
    const refused = new Set<string>();
    jest.spyOn(secureStore, 'set').mockImplementation(async (key, value) => {
      if (refused.has(value)) return store(key, value);
      refused.add(value);
      throw new Error('Busy.');
    });
    await secureStore.remove('authenticator.device');
    await bindAs(bank, 'ada');
    const { secretKeys } = JSON.parse((await secureStore.get('authenticator.device')) ?? '{}');
    expect(Object.values(secretKeys)).toEqual([expect.any(String), expect.any(String)]);
  });

  test.each<[string, () => unknown]>([
    ['was left', leaveOpenedLogin],
    [
      'has waited for a minute',
      () => {
        const now = Date.now;
        jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_001);
      },
    ],
  ])('a login that %s is ended, and the passcode starts another', async (_name, happen) => {
    await typeFirstDigit();
    const provePhone = jest.spyOn(Login, 'resolveLocalSilentChallenge');
    const post = jest.spyOn(httpClient, 'post');
    happen();
    await store.dispatch(loginWithPasscode(CAST_PASSCODE));

    expect([isLoggedIn(), provePhone.mock.calls.length]).toEqual([true, 1]);
    const endedSessions = () => post.mock.calls.filter(([url]) => url.includes('sessions?_action=logout'));
    await waitFor(() => expect(endedSessions()).toHaveLength(enableKeycloak ? 0 : 2));
  });

  test('the phone signs for one login at a time, also when the customer begins to type again', async () => {
    const sign = RNDaon.singleShotAuthenticate;
    let [running, most] = [0, 0];
    const signing = jest.spyOn(RNDaon, 'singleShotAuthenticate').mockImplementation(async (authenticators) => {
      most = Math.max(most, ++running);
      await new Promise((resolve) => setTimeout(resolve, 100));
      return sign(authenticators).finally(() => running--);
    });
    store.dispatch(openLogin());
    await waitFor(() => expect(signing).toHaveBeenCalled());
    leaveOpenedLogin();
    store.dispatch(openLogin());
    await store.dispatch(loginWithPasscode(CAST_PASSCODE));
    expect([isLoggedIn(), most]).toEqual([true, 1]);
  });

  test('a login that is left before it is open starts no journey, which would end the next one', async () => {
    const profiling = Promise.withResolvers<string>();
    const profile = jest.spyOn(ThreatMetrixService, 'checkAppSafety').mockReturnValueOnce(profiling.promise);
    const open = jest.spyOn(IAMService, 'openPasscodeLogin');
    store.dispatch(openLogin());
    await waitFor(() => expect(profile).toHaveBeenCalled());
    leaveOpenedLogin();
    profiling.resolve('late');
    await store.dispatch(loginWithPasscode(CAST_PASSCODE));
    expect([isLoggedIn(), open.mock.calls.length]).toEqual([true, 0]);
  });

  test.each<[string, () => unknown, string]>([
    ['lets the login expire', () => practice().advanceClock({ minutes: 31 }), 'LoggedInStack'],
    ['unbinds the phone', () => practice().scenario('ada', 'unbind'), 'Welcome'],
  ])('a bank that %s while the customer types is asked anew', async (_name, happen, stack) => {
    await typeFirstDigit();
    await happen();
    await store.dispatch(loginWithPasscode(CAST_PASSCODE)).catch(() => undefined);
    expect(store.getState().app.currentSwitchRoute).toBe(stack);
  });

  test('a connection that fails while the customer types fails no login', async () => {
    await practice().addFault({ kind: 'drop', operation: address });
    await typeFirstDigit();
    await store.dispatch(loginWithPasscode(CAST_PASSCODE));
    expect(isLoggedIn()).toBe(true);
  });

  test('nor does one that fails only after the last digit', async () => {
    const opening = Promise.withResolvers<never>();
    const open = jest.spyOn(IAMService, 'openPasscodeLogin').mockReturnValueOnce(opening.promise);
    store.dispatch(openLogin());
    await waitFor(() => expect(open).toHaveBeenCalled());
    const login = store.dispatch(loginWithPasscode(CAST_PASSCODE));
    opening.reject(new Error('The network is gone.'));
    await login;
    expect(isLoggedIn()).toBe(true);
  });

  test('one that the bank does not answer holds up no passcode, and a late answer leaves the session alone', async () => {
    const answer = Promise.withResolvers<void>();
    const send = globalThis.fetch;
    let isHeld = false;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
      const response = await send(input, init);
      if (isHeld || !String(input).includes(address)) return response;
      isHeld = true;
      await answer.promise;
      return response;
    });
    const open = jest.spyOn(IAMService, 'openPasscodeLogin');
    store.dispatch(openLogin());
    await waitFor(() => expect(isHeld).toBe(true));
    await store.dispatch(loginWithPasscode(CAST_PASSCODE));
    expect(isLoggedIn()).toBe(true);

    answer.resolve();
    await Promise.allSettled([open.mock.results[0]?.value]);
    await expect(IAMService.onRefreshToken(store.getState().auth.refreshToken ?? '')).resolves.toBeDefined();
  });
});
