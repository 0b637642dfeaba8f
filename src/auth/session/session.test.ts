import { waitFor } from '@testing-library/react-native';
import { initializeAuth } from '#/app/startUp/initializeAuth';
import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { loginWithPasscode } from '#/auth/login/loginCustomer';
import { fetchPresentableFactors, sendStepUpSmsOtp } from '#/auth/stepUp/actions';
import { AdjustInstance } from '#/core/analytics/vendors/AdjustInstance';
import { AppsFlyerClass } from '#/core/analytics/vendors/AppsFlyerClass';
import { MoEngageClass } from '#/core/analytics/vendors/MoEngageClass';
import { config } from '#/core/config/config';
import { addCachedPdfFilepath } from '#/core/device/cachedPdfFiles';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { setLastAccessCheckTime, setPostLoginMandatoryTaskChecked } from '#/core/state/appSlice';
import { openStepUp, setWebSessionCount } from '#/core/state/authSlice';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { claimRequest } from '#/core/submission/unsettledRequests';
import { SupportedLanguages } from '#/core/texts/languages';
import { GOAL_AVATAR_FOLDER_PATH } from '#/domain/accounts/avatar/avatarStore';
import { fetchAndProcessKivStoriesAction } from '#/domain/content/stories/fetchStories';
import { GetCustomerDocument } from '#/domain/customer/customer.generated';
import { marketingCloudSdk } from '#/platform/engagement/marketingCloudSdk';
import { files } from '#/platform/files/files';
import { cookieStore } from '#/platform/http/cookieStore';
import { httpClient } from '#/platform/http/httpClient';
import { pushMessaging } from '#/platform/push/pushMessaging';
import { restart } from '#/platform/restart/restart';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { setConfig, withLocalBank } from '#testing/localBank';
import { CAST, CAST_PASSCODE } from '../../../bank/customer/cast.ts';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { bumpWebSessionCount } from './bumpWebSessionCount';
import { logoutCustomer } from './logoutCustomer';
import { requestStepUpTokenBySmsOtp } from './requestStepUpTokenBySmsOtp';
import { updateAuthStateAfterAuthentication } from './updateAuthStateAfterAuthentication';
import { wipeCustomer } from './wipeCustomer';

jest.mock('#/platform/restart/restart', () => ({ restart: jest.fn() }));

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);

const readCustomer = () =>
  apolloClient.query({ query: GetCustomerDocument, fetchPolicy: 'no-cache', context: { queryDeduplication: false } });

async function isAcceptedByBank(token: string | null | undefined) {
  expect(token).toEqual(expect.any(String));
  const response = await fetch(config.gqlUrls.apiHost, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: JSON.stringify({ query: '{ customer { id } }' }),
  });
  return response.ok;
}

/** Lets a real call reach the bank, then runs `meanwhile` before the app hears the answer. */
function interrupt<Args extends unknown[], Answer>(
  call: (...args: Args) => Promise<Answer>,
  meanwhile: () => Promise<unknown>,
) {
  const answers: Answer[] = [];
  async function interrupted(...args: Args) {
    const answer = await call(...args);
    answers.push(answer);
    await meanwhile();
    return answer;
  }
  return { interrupted, answers };
}

describe.each([
  ['ForgeRock', false],
  ['Keycloak', true],
])('on %s', (_, enableKeycloak) => {
  let store: Awaited<ReturnType<typeof bindAs>>;

  beforeEach(async () => {
    setConfig({ enableKeycloak });
    await practice().reset();
    store = await bindAs(bank, 'ada');
    expect(store.getState().app.currentSwitchRoute).toBe('LoggedInStack');
  });
  afterEach(() => jest.restoreAllMocks());

  test('ten operations with an expired token share one refresh, and none is lost', async () => {
    // What the login still asks for may be the first to need it.
    const refresh = jest.spyOn(IAMService, 'onRefreshToken');
    await practice().advanceClock({ minutes: 6 });

    const answers = await Promise.all(Array.from({ length: 10 }, readCustomer));
    expect(answers.map(({ data }) => data?.customer.id)).toEqual(Array(10).fill(CAST.ada.id));
    expect(refresh).toHaveBeenCalledTimes(1);

    await practice().advanceClock({ minutes: 6 });
    await expect(readCustomer()).resolves.toBeDefined();
  });

  test('a logout during a refresh stays a logout', async () => {
    await practice().advanceClock({ minutes: 6 });
    const { interrupted, answers } = interrupt(IAMService.onRefreshToken, () => store.dispatch(logoutCustomer()));
    const refresh = jest.spyOn(IAMService, 'onRefreshToken').mockImplementation(interrupted);

    await expect(readCustomer()).rejects.toMatchObject({ errorCode: FrontendErrorCodes.GqlOperationCanceled });
    await refresh.mock.results[0]?.value;
    await waitFor(async () => expect(await isAcceptedByBank(answers[0]?.accessToken)).toBe(false));
    expect(store.getState().auth).toMatchObject({ token: null, refreshToken: null, logoutCount: 1 });
    expect(store.getState().app.currentSwitchRoute).toBe('LoginStack');
  });

  test('a logout during a login stays a logout', async () => {
    await store.dispatch(logoutCustomer());
    const { interrupted, answers } = interrupt(IAMService.onLogin, () => store.dispatch(logoutCustomer()));
    jest.spyOn(IAMService, 'onLogin').mockImplementation(interrupted);

    await expect(store.dispatch(loginWithPasscode(CAST_PASSCODE))).rejects.toMatchObject({
      errorCode: FrontendErrorCodes.GqlOperationCanceled,
    });
    expect(store.getState().auth.token).toBeNull();
    expect(await isAcceptedByBank(answers[0]?.authResponseWithToken.accessToken)).toBe(false);
  });

  test('a logout revokes the tokens and empties the cache even when storage fails, and the next login checks its tasks anew', async () => {
    const { token } = store.getState().auth;
    store.dispatch(setPostLoginMandatoryTaskChecked(true));
    const reading = jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('Storage failed'));
    await store.dispatch(logoutCustomer());
    reading.mockRestore();

    expect(await isAcceptedByBank(token)).toBe(false);
    expect(JSON.stringify(apolloClient.extract())).not.toContain(CAST.ada.id);
    expect(store.getState().auth).toMatchObject({ token: null, customerId: CAST.ada.id, automaticBioLogin: false });

    await practice().scenario('ada', 'bad-email');
    await store.dispatch(loginWithPasscode(CAST_PASSCODE));
    expect(store.getState()).toMatchObject({
      app: { currentSwitchRoute: 'LoggedInStack', postLoginMandatoryTaskChecked: false },
      customer: { forceEmailUpdate: true },
    });
  });

  test('a logout deletes the statements that were shown, and a story that it interrupts reaches nobody', async () => {
    await addCachedPdfFilepath('file:///statement.pdf');
    const remove = jest.spyOn(files, 'remove');
    const { query } = apolloClient;
    jest.spyOn(apolloClient, 'query').mockImplementationOnce(async (options) => {
      const answer = await query(options);
      await store.dispatch(logoutCustomer());
      return answer;
    });

    await store.dispatch(fetchAndProcessKivStoriesAction(SupportedLanguages.En, [], (key) => key, null));

    expect(remove).toHaveBeenCalledWith('file:///statement.pdf');
    expect(store.getState().kivStory).toMatchObject({ stories: [], isLoading: false });
  });

  test('a logout revokes the tokens of a step-up, and ends the identity provider’s session', async () => {
    store.dispatch(
      openStepUp('Pay', { userActionReferenceId: 'first', userAction: 'payment', allowedAuthFactors: [] }),
    );
    await store.dispatch(fetchPresentableFactors());
    await store.dispatch(sendStepUpSmsOtp(false));
    await store.dispatch(requestStepUpTokenBySmsOtp(await practice().latestCode()));
    const { stepUpAccessToken, tokenId } = store.getState().auth;
    const post = jest.spyOn(httpClient, 'post');

    await store.dispatch(logoutCustomer());

    // The bank would refuse them with the login gone, so only what was sent tells.
    const sent = JSON.stringify(post.mock.calls);
    expect(sent).toContain(stepUpAccessToken);
    if (!enableKeycloak) expect(sent).toContain(tokenId);
  });

  test('a wipe deletes the features’ files, the marketing identity and the push token', async () => {
    const remove = jest.spyOn(files, 'remove');
    const marketing = [
      jest.spyOn(MoEngageClass.getInstance(), 'logout'),
      jest.spyOn(AppsFlyerClass, 'resetCustomerIdentification'),
      jest.spyOn(AdjustInstance, 'removeSessionPartnerParameter'),
      jest.spyOn(pushMessaging, 'deleteToken'),
    ];

    await store.dispatch(wipeCustomer());

    expect(remove).toHaveBeenCalledWith(GOAL_AVATAR_FOLDER_PATH);
    for (const forget of marketing) expect(forget).toHaveBeenCalled();
  });

  test('a wipe during which the app is closed is finished at the next start', async () => {
    const closed = Promise.withResolvers<void>();
    const deleteToken = jest.spyOn(pushMessaging, 'deleteToken').mockReturnValueOnce(closed.promise);
    const wipe = store.dispatch(wipeCustomer());
    await waitFor(() => expect(deleteToken).toHaveBeenCalledTimes(1));

    await createTestStore().dispatch(initializeAuth());
    expect(deleteToken).toHaveBeenCalledTimes(2);
    expect(await getItem(AsyncStorageKeys.CUSTOMER_ID)).toBeNull();
    closed.resolve();
    await wipe;
  });

  test('an order whose answer was lost is known again to whoever links the phone once more', async () => {
    const order = { intents: ['Ada pays Ben'], earlierIntents: [] };
    const { requestId } = await claimRequest(order);
    const { get } = keyValueStore;
    const busy = new Set(['UNSETTLED_REQUESTS']);
    jest
      .spyOn(keyValueStore, 'get')
      .mockImplementation((key) => (busy.delete(key) ? Promise.reject(new Error('Busy.')) : get(key)));

    await store.dispatch(wipeCustomer());

    expect(await claimRequest(order)).toMatchObject({ requestId, isEarlier: true });
  });

  test('a tab that has lost its customer leaves alone whom another tab has linked since', async () => {
    const deregister = jest.spyOn(DaonService, 'deregisterAllAuthenticators');
    await setItem(AsyncStorageKeys.CUSTOMER_ID, CAST.ben.id);
    await setItem(AsyncStorageKeys.NICKNAME, 'Ben');

    await store.dispatch(wipeCustomer());

    expect(restart).toHaveBeenCalled();
    expect(deregister).not.toHaveBeenCalled();
    expect(await getItem(AsyncStorageKeys.CUSTOMER_ID)).toBe(CAST.ben.id);
    expect(store.getState()).toMatchObject({
      auth: { token: null, customerId: CAST.ben.id },
      customer: { nickname: 'Ben' },
    });
  });

  test('whoever’s account has moved to another phone reads so, also where a marketing service fails', async () => {
    await store.dispatch(logoutCustomer());
    await practice().bindPhone('ada');
    jest.spyOn(marketingCloudSdk, 'setContactKey').mockRejectedValue(new Error('No such service'));
    await expect(store.dispatch(loginWithPasscode(CAST_PASSCODE))).rejects.toMatchObject({
      errorCode: OAuthErrorCodes.BoundToAnotherDevice,
    });
  });

  test('a failed wipe still forgets the customer and logs out', async () => {
    const { token } = store.getState().auth;
    jest.spyOn(DaonService, 'deregisterAllAuthenticators').mockRejectedValue(new Error('The SDK failed'));
    jest.spyOn(MoEngageClass.getInstance(), 'logout').mockImplementation(() => {
      throw new Error('The phone is full');
    });
    for (const act of ['clear', 'remove', 'set'] as const)
      jest.spyOn(keyValueStore, act).mockRejectedValue(new Error('The phone is full'));
    await setItem('UNSETTLED_REQUESTS', ['an order']);
    const setContactKey = jest.spyOn(marketingCloudSdk, 'setContactKey');

    await store.dispatch(wipeCustomer());
    expect(setContactKey).toHaveBeenCalledWith('');
    expect(await isAcceptedByBank(token)).toBe(false);
    expect(await getItem(AsyncStorageKeys.CUSTOMER_ID)).toBeNull();
    expect(await getItem('UNSETTLED_REQUESTS')).toEqual(['an order']);
    expect(store.getState()).toMatchObject({
      app: { currentSwitchRoute: 'Welcome' },
      auth: { token: null, customerId: null, webSessionCount: null },
      customer: { nickname: null },
    });
  });

  test('a login that cannot read the customer leaves no session', async () => {
    await store.dispatch(logoutCustomer());
    await practice().addFault({ kind: 'drop', operation: 'GetActiveCustomerDuringLogin' });

    await expect(store.dispatch(loginWithPasscode(CAST_PASSCODE))).rejects.toMatchObject({
      errorCode: FrontendErrorCodes.RequestNetworkError,
    });
    await waitFor(() =>
      expect(store.getState()).toMatchObject({
        app: { currentSwitchRoute: 'LoginStack' },
        auth: { token: null, isLoadingApi: false },
      }),
    );
  });

  test.each(['GetCustomerStatus', 'GetActiveCustomerDuringLogin'])(
    'a service that the bank needs for all of %s keeps nobody out',
    async (operation) => {
      await store.dispatch(logoutCustomer());
      await practice().addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation });

      await store.dispatch(loginWithPasscode(CAST_PASSCODE));
      expect(store.getState().app.currentSwitchRoute).toBe('LoggedInStack');
    },
  );

  test('a logout leaves no cookie of the identity provider', async () => {
    await store.dispatch(logoutCustomer());
    expect(cookieStore.get(config.keycloakAuthUrls.authenticateUrl)).toEqual({});
  });

  test('after ten failed logins the app asks nothing of the bank for a minute', async () => {
    await store.dispatch(logoutCustomer());
    const logIn = (passcode: string) => store.dispatch(loginWithPasscode(passcode));
    const throttled = { errorCode: OAuthErrorCodes.LoginThrottled };
    for (let tries = 0; tries < 10; tries += 1) await logIn('135791');
    await practice().scenario('ada', 'passcode-restored');
    await expect(logIn(CAST_PASSCODE)).rejects.toMatchObject(throttled);

    await practice().advanceClock({ minutes: 1 });
    await expect(logIn(CAST_PASSCODE)).rejects.toMatchObject(throttled);

    const now = Date.now;
    jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
    await logIn(CAST_PASSCODE);
    expect(store.getState().app.currentSwitchRoute).toBe('LoggedInStack');
  }, 60_000);

  test.each([
    [
      'maintenance',
      { showMaintenanceScreen: true, canContinueToApp: false },
      { initialisationFailReason: 'MAINTENANCE' },
    ],
    ['a forced update', { minimumVersion: '99.0.0' }, { isAppIncompatible: true }],
  ])('a login that meets %s leaves no session behind the notice', async (_name, release, notice) => {
    await store.dispatch(logoutCustomer());
    await practice().setRelease(release);
    store.dispatch(setLastAccessCheckTime(new Date(Date.now() - 120_000)));

    await store.dispatch(loginWithPasscode(CAST_PASSCODE));
    expect(store.getState()).toMatchObject({
      app: { ...notice, currentSwitchRoute: 'LoginStack' },
      auth: { token: null },
    });
  });
});

test.each([{ acr: 'acr9' }, {}])('an id token with %j is no login', (claims) => {
  const store = createTestStore();
  const idToken = `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
  const tokens = { idToken, accessToken: idToken, refreshToken: idToken, tokenType: 'Bearer', expiresIn: 300 };

  expect(() => store.dispatch(updateAuthStateAfterAuthentication(tokens))).toThrow();
  expect(store.getState().auth.token).toBeNull();
});

test.each([
  [null, 1],
  [41, 42],
  [999_998, 999_999],
  [999_999, 1],
])('web session %s is followed by %s', async (count, next) => {
  const store = createTestStore();
  store.dispatch(setWebSessionCount(count));
  await store.dispatch(bumpWebSessionCount());
  expect([store.getState().auth.webSessionCount, await getItem(AsyncStorageKeys.WEB_SESSION_COUNT)]).toEqual([
    next,
    next,
  ]);
});
