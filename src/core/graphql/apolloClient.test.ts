import { gql, type TypedDocumentNode } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { IAMService } from '#/auth/identity/IAMService';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { requestStepUpTokenBySmsOtp } from '#/auth/session/requestStepUpTokenBySmsOtp';
import { config } from '#/core/config/config';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { ErrorService } from '#/core/errors/ErrorService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isLoggedInSelector, selectIsStepUpVisible } from '#/core/state/authSelectors';
import { closeStepUp, setRefreshAccessToken, setSecondFactorOAuthData } from '#/core/state/authSlice';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { apolloClient, invalidateCacheAndRefetchQueries, retryUnansweredQueries } from './apolloClient';
import { useLazyQuery, useQuery } from './hooks';

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);

const Email: TypedDocumentNode<{ customer: { email: string } }, Record<string, never>> = gql`
  query Email { customer { id email } }
`;

const readEmail = (context = {}) => apolloClient.query({ query: Email, fetchPolicy: 'network-only', context });

let store: Awaited<ReturnType<typeof bindAs>>;

beforeEach(async () => {
  await practice().reset();
  store = await bindAs(bank, 'ada');
});
afterEach(() => jest.restoreAllMocks());

const networkError = { name: 'GQLNetworkError', errorCode: FrontendErrorCodes.RequestNetworkError };

test.each([
  [
    { kind: 'code', code: 'ERR_PAY_205' },
    { name: 'GQLError', errorCode: 'ERR_PAY_205' },
  ],
  [{ kind: 'empty' }, { name: 'GQLError', errorCode: 'UNKNOWN_ERROR' }],
  [{ kind: 'drop' }, { ...networkError, isTimeout: false }],
  [{ kind: 'nonsense' }, { ...networkError, statusCode: expect.any(Number) }],
  [
    { kind: 'slow', ms: 5000 },
    { ...networkError, isTimeout: true },
  ],
] as const)('the fault %j ends a call and a hook with the same code', async (fault, error) => {
  await practice().addFault({ ...fault, operation: 'Email', times: 2 });
  const context = { timeout: 1500 };
  await expect(readEmail(context)).rejects.toMatchObject(error);

  const { result } = await renderHookWithApp(() => useQuery(Email, { fetchPolicy: 'network-only', context }), {
    store,
  });
  await waitFor(() => expect(result.current.loading).toBe(false), { timeout: 4000 });
  expect(ErrorService.getErrorCode(result.current.error)).toBe(error.errorCode);
});

const PayeeLock: TypedDocumentNode<
  { getCreatePayeeLock: { isThirdPartyPayeeRegistrationEnabled: boolean } },
  Record<string, never>
> = gql`
  query PayeeLock { getCreatePayeeLock { isThirdPartyPayeeRegistrationEnabled } }
`;

test.each(['answered', 'lost'])(
  'an answer from before a change does not undo it when the change is %s',
  async (end) => {
    const readLock = () => apolloClient.query({ query: PayeeLock, fetchPolicy: 'network-only' });
    const send = globalThis.fetch;
    const hasAnswered = Promise.withResolvers<void>();
    const isChanged = Promise.withResolvers<void>();
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      const answer = await send(...request);
      hasAnswered.resolve();
      await isChanged.promise;
      return answer;
    });
    const older = readLock();
    await hasAnswered.promise;

    if (end === 'lost') await practice().addFault({ kind: 'lost', operation: 'LockPayees' });
    const change = apolloClient.mutate({ mutation: gql`mutation LockPayees { setCreatePayeeLock(isLocked: true) }` });
    await Promise.allSettled([change]);
    const newer = readLock();
    isChanged.resolve();

    const locked = { data: { getCreatePayeeLock: { isThirdPartyPayeeRegistrationEnabled: false } } };
    expect(await Promise.all([older, newer])).toMatchObject([locked, locked]);
    expect(apolloClient.readQuery({ query: PayeeLock })).toMatchObject(locked.data);
  },
);

describe('the access token', () => {
  test('is renewed before it runs out, without a refused request', async () => {
    const accessToken = store.getState().auth.token ?? '';
    store.dispatch(setRefreshAccessToken({ accessToken, expiresIn: 5 }));
    const sent = jest.spyOn(globalThis, 'fetch');

    await readEmail();

    const toApi = sent.mock.calls.filter(
      ([url, init]) => url === config.gqlUrls.apiHost && `${init?.body}`.includes('Email'),
    );
    expect(toApi).toHaveLength(1);
    expect(JSON.stringify(toApi)).not.toContain(accessToken);
  });

  test('that is refused again after its renewal fails the operation, and does not loop', async () => {
    await practice().addFault({ kind: 'expired', operation: 'Email', times: 3 });
    await expect(readEmail()).rejects.toMatchObject({ errorCode: 'UNAUTHENTICATED' });
    expect(await practice().faults()).toMatchObject([{ times: 1 }]);
  });

  test.each([
    ['offline', undefined],
    ['a broken gateway', '<h1>Bad gateway</h1>'],
    ['a busy gateway', '{ "status": 503, "error": "Service Unavailable" }'],
  ])('that cannot be renewed for now (%s) keeps the login', async (_, page) => {
    const { token, refreshToken } = store.getState().auth;
    store.dispatch(setRefreshAccessToken({ accessToken: token ?? '', refreshToken, expiresIn: 5 }));
    const send = globalThis.fetch;
    const broken = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
      if (!`${init?.body}`.includes('refresh_token')) return send(url, init);
      if (!page) throw new TypeError('Network request failed');
      return new Response(page, { status: 503 });
    });
    await expect(readEmail()).rejects.toMatchObject(networkError);
    expect(isLoggedInSelector(store.getState())).toBe(true);

    broken.mockRestore();
    expect(await readEmail()).toMatchObject({ data: { customer: {} } });
  });

  test('is renewed on a phone whose clock is 40 minutes fast', async () => {
    const now = Date.now.bind(Date);
    jest.spyOn(Date, 'now').mockImplementation(() => now() + 40 * 60_000);
    expect(await readEmail()).toMatchObject({ data: { customer: {} } });
    expect(isLoggedInSelector(store.getState())).toBe(true);
  });

  test('that cannot be renewed logs out once, and cancels what waited and what follows', async () => {
    await practice().advanceClock({ minutes: 31 });
    const canceled = { errorCode: FrontendErrorCodes.GqlOperationCanceled };

    await Promise.all(
      [1, 2, 3].map(() => expect(readEmail({ queryDeduplication: false })).rejects.toMatchObject(canceled)),
    );
    await waitFor(() => expect(isLoggedInSelector(store.getState())).toBe(false));
    await expect(readEmail()).rejects.toMatchObject(canceled);
    expect(store.getState().auth.logoutCount).toBe(1);
    expect(store.getState().app.snackbarProps.message).toContain('Your session has ended');
  });
});

test('the answer to a mutation of an ended login reaches neither its caller nor the cache', async () => {
  await practice().addFault({ kind: 'slow', operation: 'Save', ms: 300 });
  const mutation = gql`
    mutation Save { updateCustomerMetadataPreferences(input: { metadata: { preferences: { locale: "en-US" } } }) { id email } }
  `;
  const saving = apolloClient.mutate({ mutation }).catch((error: unknown) => error);
  await waitFor(async () => expect(await practice().faults()).toEqual([]));

  await store.dispatch(logoutCustomer());

  expect(await saving).toMatchObject({ errorCode: FrontendErrorCodes.GqlOperationCanceled });
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(JSON.stringify(apolloClient.extract())).not.toContain('Customer');
});

test('two queries that read different fields of a record without an id both stay cached', async () => {
  const queries = ['countryCode', 'number'].map((field) => gql(`{ customer { id phoneNumber { ${field} } } }`));
  await apolloClient.clearStore();
  for (const query of queries) await apolloClient.query({ query });
  for (const query of queries) expect(apolloClient.readQuery({ query })).not.toBeNull();
});

test('an invalidated query is sent again, and its screen keeps the old data meanwhile', async () => {
  const shown: unknown[] = [];
  await renderHookWithApp(() => shown.push(useQuery(Email).data?.customer.email), { store });
  await waitFor(() => expect(shown.at(-1)).toContain('@'));
  await practice().addFault({ kind: 'slow', operation: 'Email', ms: 100 });
  shown.length = 0;

  await act(async () => {
    invalidateCacheAndRefetchQueries(['email']);
    await new Promise((resolve) => setTimeout(resolve, 600));
  });

  expect(await practice().faults()).toEqual([]);
  expect(shown).not.toContain(undefined);
});

test.each([
  ['that got no answer is sent again with the connection', { kind: 'drop' }, expect.stringContaining('@')],
  ['that the bank refused is not', { kind: 'code', code: 'ERR_PAY_205' }, undefined],
] as const)('a query on screen %s', async (_, fault, email) => {
  await practice().addFault({ ...fault, operation: 'Email' });
  const { result } = await renderHookWithApp(() => useQuery(Email, { fetchPolicy: 'network-only' }), { store });
  await waitFor(() => expect(result.current.error).toBeDefined());

  await act(async () => {
    retryUnansweredQueries();
    await new Promise((resolve) => setTimeout(resolve, 500));
  });

  expect(result.current.data?.customer.email).toEqual(email);
});

test('a lazy query says that it is loading', async () => {
  await practice().addFault({ kind: 'slow', operation: 'Email', ms: 300 });
  const { result } = await renderHookWithApp(() => useLazyQuery(Email, { fetchPolicy: 'network-only' }), { store });

  await act(() => void result.current[0]());

  await waitFor(() => expect(result.current[1].loading).toBe(true));
  await waitFor(() => expect(result.current[1].data).toBeDefined());
});

describe('an operation that needs a step-up', () => {
  const Verify: TypedDocumentNode<{ verifyContactOtp: { id: string } }, { code: string }> = gql`
    mutation ($code: String!) { verifyContactOtp(input: { code: $code }) { id } }
  `;

  async function stageEmail(email: string) {
    await practice().advanceClock({ seconds: 91 });
    await apolloClient.mutate({
      mutation: gql(`mutation { sendContactOtp(input: { email: "${email}" }) { __typename } }`),
    });
    const { data } = await apolloClient.mutate({
      mutation: Verify,
      variables: { code: await practice().latestCode() },
    });
    const mutation = gql(`mutation Commit {
      commitCustomerStagingProfile(input: { stagingProfileId: "${data?.verifyContactOtp.id}" }) { id email }
    }`);
    return (context = {}) => apolloClient.mutate({ mutation, context }).catch((error: unknown) => error);
  }

  const untilShown = () => waitFor(() => expect(selectIsStepUpVisible(store.getState())).toBe(true));

  async function passBySms() {
    const { customerId, idToken, stepUpAdditionalData } = store.getState().auth;
    if (!customerId || !idToken || !stepUpAdditionalData) throw new Error('No step-up is asked for.');
    const { response } = await IAMService.onStepUpSmsOtpRequest(customerId, idToken, stepUpAdditionalData);
    store.dispatch(setSecondFactorOAuthData(response));
    await store.dispatch(requestStepUpTokenBySmsOtp(await practice().latestCode()));
    store.dispatch(closeStepUp());
  }

  test('waits for it, goes through, and leaves no step-up token behind', async () => {
    const commit = await stageEmail('new@kiv.example');
    const outcome = commit();
    await untilShown();
    expect(store.getState().auth.stepUpAdditionalData).toMatchObject({ userAction: 'update_email_address' });

    await passBySms();

    expect(await outcome).toMatchObject({ data: { commitCustomerStagingProfile: { email: 'new@kiv.example' } } });
    await waitFor(() => expect(store.getState().auth.stepUpAccessToken).toBeNull());
    expect((await readEmail()).data?.customer.email).toBe('new@kiv.example');
  });

  test('goes again with the same proof when it was not answered, if that does no harm', async () => {
    const commit = await stageEmail('new@kiv.example');
    const outcome = commit({ isRepeatable: true });
    await untilShown();
    await practice().addFault({ kind: 'drop', operation: 'Commit' });
    await passBySms();
    expect(await outcome).toMatchObject({ data: { commitCustomerStagingProfile: { email: 'new@kiv.example' } } });
  });

  test('is cancelled when the customer closes it, and the next in line gets a step-up of its own', async () => {
    const commit = await stageEmail('new@kiv.example');
    const outcomes = [commit(), commit()];
    await untilShown();

    store.dispatch(closeStepUp());
    expect(await Promise.race(outcomes)).toMatchObject({ errorCode: AuthAppErrorCodes.stepUpAuthenticationCancelled });
    await untilShown();
    await passBySms();

    expect(await Promise.all(outcomes)).toContainEqual({ data: expect.anything() });
  });

  test('lets an approval go first, but for one that the approval itself needs', async () => {
    const commit = await stageEmail('new@kiv.example');
    const afterApproval = jest.spyOn(NavigationService, 'afterApproval').mockReturnValue(() => {});
    const outcome = commit();
    await waitFor(() => expect(afterApproval).toHaveBeenCalled());

    jest.spyOn(NavigationService, 'isApproving').mockReturnValue(true);
    const approval = commit();
    await untilShown();
    store.dispatch(closeStepUp());
    expect(await approval).toMatchObject({ errorCode: AuthAppErrorCodes.stepUpAuthenticationCancelled });
    expect(selectIsStepUpVisible(store.getState())).toBe(false);

    afterApproval.mock.calls[0]?.[0]();
    await untilShown();
    await passBySms();
    expect(await outcome).toMatchObject({ data: { commitCustomerStagingProfile: { email: 'new@kiv.example' } } });
  });

  test('ends with the login', async () => {
    const outcome = (await stageEmail('new@kiv.example'))();
    await untilShown();
    await store.dispatch(logoutCustomer());
    expect(await outcome).toMatchObject({ errorCode: FrontendErrorCodes.GqlOperationCanceled });
  });
});
