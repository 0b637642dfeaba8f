import { initializeAuth } from '#/app/startUp/initializeAuth';
import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { loginWithPasscode } from '#/auth/login/loginCustomer';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { initApolloGraphqlService } from '#/auth/session/initApolloGraphqlService';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { clearAsyncStorage } from '#/core/storage/storage';
import { httpClient } from '#/platform/http/httpClient';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { setConfig, withLocalBank } from '#testing/localBank';
import { CAST, CAST_PASSCODE } from '../../../bank/customer/cast.ts';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { chooseDeviceRebindingWithPasscode, submitIdNumber } from './actions/firstFactor';
import { cancelRebinding } from './actions/leave';
import { requestSmsOtp, submitSmsOtp } from './actions/secondFactor';

jest.setTimeout(120_000);

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);

/** Runs `action` while the reply to its nth post is lost. False when it makes fewer posts than that. */
async function losingReply(nth: number, action: () => Promise<unknown>): Promise<boolean> {
  const { post } = httpClient;
  let count = 0;
  const spy = jest.spyOn(httpClient, 'post').mockImplementation(async (...args) => {
    const response = await post(...args);
    count += 1;
    if (count === nth) throw new Error('The connection broke');
    return response;
  });
  const outcome = await action().catch((error: unknown) => error);
  spy.mockRestore();

  if (count < nth) return false;
  expect(outcome).toMatchObject({ errorCode: FrontendErrorCodes.RequestNetworkError });
  return true;
}

async function reachPasscode(scenarios: readonly string[] = []) {
  await Promise.all([practice().reset(), clearAsyncStorage()]);
  for (const scenario of scenarios) await practice().scenario('ada', scenario);
  const store = createTestStore();
  initApolloGraphqlService(store);
  await store.dispatch(initializeAuth());
  await store.dispatch(submitIdNumber(CAST.ada.idCardNumber));
  return store;
}

describe.each([
  ['ForgeRock', false],
  ['Keycloak', true],
])('whichever reply is lost on %s', (_, enableKeycloak) => {
  beforeEach(() => setConfig({ enableKeycloak }));

  test('the passcode of a new phone passes when it is typed again', async () => {
    for (let nth = 1; ; nth += 1) {
      const store = await reachPasscode();
      const submit = () => store.dispatch(chooseDeviceRebindingWithPasscode(CAST_PASSCODE));
      if (!(await losingReply(nth, submit))) return expect(nth).toBeGreaterThan(3);

      await submit();
      expect(store.getState().rebinding.currentStep).toBe(RebindingStep.STEP_3_ALTERNATIVES);
    }
  });

  test('an SMS code that the bank has spent leads to a new start', async () => {
    for (let nth = 1; ; nth += 1) {
      const store = await reachPasscode();
      await store.dispatch(chooseDeviceRebindingWithPasscode(CAST_PASSCODE));
      await store.dispatch(requestSmsOtp());
      const code = await practice().latestCode();
      const submit = () => store.dispatch(submitSmsOtp(code));
      if (!(await losingReply(nth, submit))) return expect(nth).toBeGreaterThan(3);

      await submit();
      expect(store.getState()).toMatchObject({ auth: { token: null }, rebinding: { isSessionExpiredVisible: true } });
    }
  });

  test('so does that of an elderly customer, whose journey waits for an agent’s code by then', async () => {
    const store = await reachPasscode(['aged-65']);
    await store.dispatch(chooseDeviceRebindingWithPasscode(CAST_PASSCODE));
    await store.dispatch(requestSmsOtp());
    const code = await practice().latestCode();
    const submit = () => store.dispatch(submitSmsOtp(code));
    expect(await losingReply(1, submit)).toBe(true);

    await submit();
    expect(store.getState().rebinding.isSessionExpiredVisible).toBe(true);
  });

  test('the SMS code still counts when the binding has to start again', async () => {
    const store = await reachPasscode();
    await store.dispatch(chooseDeviceRebindingWithPasscode(CAST_PASSCODE));
    await store.dispatch(requestSmsOtp());
    const code = await practice().latestCode();

    const restarted = createTestStore();
    initApolloGraphqlService(restarted);
    await restarted.dispatch(initializeAuth());
    await restarted.dispatch(submitIdNumber(CAST.ada.idCardNumber));
    await restarted.dispatch(chooseDeviceRebindingWithPasscode(CAST_PASSCODE));
    await restarted.dispatch(requestSmsOtp());
    await restarted.dispatch(submitSmsOtp(code));

    expect(restarted.getState().auth.customerId).toBe(CAST.ada.id);
    const told = (await practice().inbox()).filter(({ text }) =>
      text.startsWith('You confirmed: Use your account on a new phone'),
    );
    expect(told.map(({ channel }) => channel)).toEqual(['email', 'sms']);
  });

  test('a cancelled binding keeps no authenticator', async () => {
    const store = await reachPasscode();
    const hasPasscode = async () =>
      (await DaonService.getSupportedAuthenticator(AuthenticatorName.PASSCODE_SRP))?.isRegistered;
    await store.dispatch(chooseDeviceRebindingWithPasscode(CAST_PASSCODE));
    expect(await hasPasscode()).toBe(true);

    await store.dispatch(cancelRebinding());
    expect(await hasPasscode()).toBe(false);
  });

  test('a login leaves no session, and the next one passes', async () => {
    await practice().reset();
    const store = await bindAs(bank, 'ada');
    const logIn = () => store.dispatch(loginWithPasscode(CAST_PASSCODE));

    await store.dispatch(logoutCustomer());
    let nth = 1;
    for (; await losingReply(nth, logIn); nth += 1) {
      expect(store.getState().auth).toMatchObject({ token: null, isLoadingApi: false, passcodeRetriesRemaining: null });
      await logIn();
      expect(store.getState().app.currentSwitchRoute).toBe('LoggedInStack');
      await store.dispatch(logoutCustomer());
    }
    await store.dispatch(logoutCustomer());
    expect(nth).toBeGreaterThan(4);
  });
});
