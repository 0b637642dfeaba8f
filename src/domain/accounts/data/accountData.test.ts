/*
 * Checks the account hooks and the event handlers against a local bank, through the app's own
 * Apollo client. A test binds a store to one customer, waits for a reading where it needs one, and
 * then disturbs something: the cache, the list of goals, or the money in the main account. Several
 * tests depend on the moment at which a spy is set, so their steps cannot be reordered freely.
 */
import { act, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { AccountStatus, Event } from '#/core/graphql/schema.generated';
import { files } from '#/platform/files/files';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { AccountsDocument } from '../accounts.generated';
import { getCurrencyBalance } from './accountBalances';
import { accountEvents } from './accountEvents';
import { goalClosedHandler, goalCreatedHandler } from './goalEvents';
import { ACCOUNTS_VARIABLES, useDepositAccounts } from './useDepositAccounts';
import { useZuzuvOvuvAccounts } from './useZuzuvOvuvAccounts';

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);

afterEach(() => jest.restoreAllMocks());

/**
 * Resolves once the customer is there, so that what a test does next meets a filled cache. The
 * result is live: read accounts.current again after a change and do not keep a copy.
 */
async function watchAccounts(name: 'ada' | 'ben') {
  const store = await bindAs(bank, name);
  const { result } = await renderHookWithApp(() => useDepositAccounts(), { store });
  await waitFor(() => expect(result.current.customer).toBeDefined());
  return result;
}

test('the accounts are whole or absent: a skip is no error, a missing main account is one', async () => {
  const store = await bindAs(bank, 'ben');
  const { data } = await apolloClient.query({
    query: AccountsDocument,
    variables: ACCOUNTS_VARIABLES,
    errorPolicy: 'none',
  });
  // Starts from a valid answer and empties one field, so the error expected below can have no
  // other cause.
  apolloClient.writeQuery({
    query: AccountsDocument,
    variables: ACCOUNTS_VARIABLES,
    data: { customer: { ...data.customer, mainAccount: null } },
  });

  // Both hooks run in one render over the same cache, which leaves the skip as their only
  // difference.
  const { result } = await renderHookWithApp(() => [useDepositAccounts({ skip: true }), useDepositAccounts()], {
    store,
  });
  expect(result.current).toMatchObject([
    { customer: undefined, hasError: false },
    { customer: undefined, hasError: true },
  ]);
});

test.each([
  ['ada', ['CNY', 'HKD', 'USD']],
  ['ben', []],
] as const)('the locked money of %s is in %j', async (name, currencies) => {
  const { result } = await renderHookWithApp(() => useZuzuvOvuvAccounts(), { store: await bindAs(bank, name) });
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  const { accounts, zuzuvOvuvAccountId } = result.current;
  expect(Object.keys(accounts).sort()).toEqual(currencies);
  expect(zuzuvOvuvAccountId === '').toBe(currencies.length === 0);
  // For ben the list is empty and every() is then true, so this line proves something for ada
  // alone.
  expect(Object.values(accounts).every(({ hkdEquivBalance }) => typeof hkdEquivBalance === 'number')).toBe(true);
});

test('goal events change the list at once, and a closed goal takes its photo along', async () => {
  const accounts = await watchAccounts('ada');
  // Not before: the logout of the last test's customer removes files too.
  const remove = jest.spyOn(files, 'remove').mockResolvedValue();
  const statuses = () =>
    Object.fromEntries(accounts.current.customer?.subAccounts.map(({ name, status }) => [name, status]) ?? []);
  const idOf = (name: string) => accounts.current.customer?.subAccounts.find((goal) => goal.name === name)?.id ?? '';
  // Taken before the events, because the closed goal and its id can no longer be found in the list
  // afterwards.
  const { 'Rainy day': _, ...others } = statuses();
  const closedId = idOf('Rainy day');

  await act(() => {
    // This event has no payload and the next one names a goal that is not in the list; neither may
    // change a row or throw.
    goalCreatedHandler({ payloadType: Event.SubAccountCreatedEvent });
    goalCreatedHandler({ payloadType: Event.SubAccountCreatedEvent, payload: { id: 'unknown' } });
    goalCreatedHandler({ payloadType: Event.SubAccountCreatedEvent, payload: { id: idOf('New laptop') } });
    // This id is refused as a folder name before any file is touched, and the handler logs the
    // refusal. That is why a single removal is expected at the end.
    goalClosedHandler({ payloadType: Event.SubAccountClosedEvent, payload: { id: '..' } });
    goalClosedHandler({ payloadType: Event.SubAccountClosedEvent, payload: { id: closedId } });
  });

  // Comparing the whole map also shows that no other goal changed its status.
  await waitFor(() => expect(statuses()).toEqual({ ...others, 'New laptop': AccountStatus.AccountStatusOpen }));
  expect(remove.mock.calls).toEqual([[expect.stringContaining(`/goalAvatars/${closedId}`)]]);
});

test('the events that one movement sends are answered by one reading', async () => {
  const accounts = await watchAccounts('ada');
  const balance = () =>
    getCurrencyBalance('HKD', accounts.current.customer?.mainAccount.currencyBalances)?.balance ?? Number.NaN;
  const before = balance();
  await practice().scenario('ada', 'top-up');
  // Set after the top-up, so that only requests sent from here on are counted.
  const send = jest.spyOn(globalThis, 'fetch');
  const { ActivityUpdatedEvent: updated = [], TransactionCompletedEvent: completed = [] } = accountEvents;
  // Both events lead to the same refresh, and their handlers are started together without waiting
  // for each other. Two calls therefore have to end in one request.
  await act(() =>
    Promise.all([
      ...updated.map((handle) => handle({ payloadType: Event.ActivityUpdatedEvent })),
      ...completed.map((handle) => handle({ payloadType: Event.TransactionCompletedEvent })),
    ]),
  );
  // A difference and not a total, so the test does not depend on what ada held before.
  expect(balance() - before).toBe(500_000);
  expect(send).toHaveBeenCalledTimes(1);
});

// The bank keeps its money from one of these tests to the next: 525_000 after the first top-up,
// and 500_000 more, so 1_025_000, after the second. They have to run in this order.
describe('money that moves while its balance is on the way is not missed', () => {
  // Kept outside the mock, so that a test can also wait for the refresh that the mock starts.
  let refreshOfMovement: Promise<void> | undefined;

  /** The bank has answered by then, and the app has not heard it yet. */
  function moveMoneyDuringNextReading() {
    let hasMoved = false;
    // Captured before the spy takes its place; otherwise the mock would call itself without end.
    const send = globalThis.fetch;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
      const answer = await send(address, request);
      // The field name in the body marks a request that reads balances. The flag lets the money
      // move once, because the refresh started below goes through this mock as well.
      if (!hasMoved && String(request?.body).includes('currencyBalances')) {
        hasMoved = true;
        await practice().scenario('ben', 'top-up');
        // Stored and not awaited, so that the outdated answer is handed over while the newer
        // reading is already under way.
        refreshOfMovement = refetchActivitiesAndBalances();
      }
      return answer;
    });
  }

  const expectBalance = async (accounts: Awaited<ReturnType<typeof watchAccounts>>, balance: number) =>
    waitFor(() =>
      expect(getCurrencyBalance('HKD', accounts.current.customer?.mainAccount.currencyBalances)?.balance).toBe(balance),
    );

  test('by a refresh', async () => {
    const accounts = await watchAccounts('ben');
    moveMoneyDuringNextReading();
    await act(async () => {
      await refetchActivitiesAndBalances();
      await refreshOfMovement;
    });
    await expectBalance(accounts, 525_000);
  });

  test('by the first reading', async () => {
    // The mock has to be in place first here, since the reading it disturbs happens inside
    // watchAccounts.
    moveMoneyDuringNextReading();
    await expectBalance(await watchAccounts('ben'), 1_025_000);
  });
});
