/*
 * Delivers bank events to the store by hand and checks what the Apollo cache holds afterwards. One
 * store, bound as 'ada' and with the features' handlers subscribed, serves all the tests, while
 * the cache is emptied before each. Where a test needs loaded data, it queries first, as a screen
 * would. `readQuery` then looks at the cache without a request: a new value means that the data
 * was refreshed, and null that it was dropped.
 */
import { waitFor } from '@testing-library/react-native';
import { deliverEvent } from '#/core/events/deliverEvent';
import { getFeatures } from '#/core/features/registry';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { subscribeNotifications } from '#/core/state/appSlice';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { GetCustomerInvestmentAccountDocument } from '#/domain/investments/investmentAccount.generated';
import { InvestmentBalancesDocument } from '#/domain/investments/investmentBalances.generated';
import { CvpProgramDataDocument, UnlimitedCashbackInfoDocument } from '#/domain/rewards/programme/programme.generated';
import { InvestmentAccountProfileQuestionAnswersDocument } from '#/screens/investments/profile/questions/profileAnswers.generated';
import { CumulativeSpendCampaignsWithProgressDocument } from '#/screens/rewards/campaigns/cumulativeSpend/cumulativeSpend.generated';
import { catchUpOnRewards } from '#/screens/rewards/rewardEvents';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../bank/practice/client.ts';

const bank = withLocalBank();
let store: Awaited<ReturnType<typeof bindAs>>;

// Binding comes first, because the store it returns takes the subscriptions. Once is enough, as
// only the Apollo cache is cleared between tests. A feature without events is passed over.
beforeAll(async () => {
  store = await bindAs(bank, 'ada');
  for (const { events } of getFeatures()) if (events) store.dispatch(subscribeNotifications(await events()));
});
// `clearStore` drops cached results without fetching them again, so a test does not read what an
// earlier one loaded.
beforeEach(() => apolloClient.clearStore());

const receive = (payloadType: Event, payload?: object) => store.dispatch(deliverEvent({ payloadType, payload }));
/**
 * Query and variables are kept together because the cache stores a field by its arguments: a read
 * with other statuses would miss.
 */
const accounts = { query: AccountsDocument, variables: { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } } };

// With no earlier query the event must leave the cache empty. Once the figures have been loaded,
// the top-up scenario lowers what remains at the bank, and the next event must bring in that lower
// figure.
test('the cashback figures are read again only once a screen has asked for them', async () => {
  const query = UnlimitedCashbackInfoDocument;
  const remaining = () => apolloClient.readQuery({ query })?.unlimitedCashbackInfo.remainingBalance;
  await receive(Event.UnlimitedCashbackUpdatedEvent);
  expect(remaining()).toBeUndefined();

  await apolloClient.query({ query });
  // Taken before the scenario, since the refresh overwrites the same cache entry.
  const before = Number(remaining());
  await createPracticeClient(bank.url).scenario('ada', 'top-up');
  await receive(Event.UnlimitedCashbackUpdatedEvent);
  expect(remaining()).toBeLessThan(before);
});

// Unlike the cashback figures, these must be fetched by the events themselves: the cache starts
// empty and the test sends no query of its own.
test('programme, campaigns and investment account land in the cache where their screens look', async () => {
  await receive(Event.CvpProgramUpdatedEvent);
  await receive(Event.CumulativeSpendUpdatedEvent);
  await receive(Event.InvestmentAccountUpdatedEvent);

  // The filter is part of the cache key, so this read finds the campaigns only if the refresh
  // asked with exactly `enrolled: true`.
  const enrolled = { query: CumulativeSpendCampaignsWithProgressDocument, variables: { filter: { enrolled: true } } };
  const investor = apolloClient.readQuery({ query: GetCustomerInvestmentAccountDocument })?.customer;
  expect(apolloClient.readQuery({ query: CvpProgramDataDocument })?.cvpProgramData.customerCvpProgramType).toBe(
    'CASHBACK',
  );
  expect(apolloClient.readQuery(enrolled)?.cumulativeSpendCampaignsWithProgress).toHaveLength(1);
  expect(investor?.investmentAccount?.status).toBe('ACTIVE');
  expect(apolloClient.readQuery(accounts)).not.toBeNull();
  expect(apolloClient.readQuery({ query: InvestmentAccountProfileQuestionAnswersDocument })).not.toBeNull();
});

test('a refresh that fails keeps what was there, and troubles nobody', async () => {
  await apolloClient.query({ query: CvpProgramDataDocument });
  const practice = createPracticeClient(bank.url);
  await practice.addFault({ kind: 'drop', operation: 'CvpProgramData' });

  // This must resolve; a rejection from the failed refresh would end the test here.
  await receive(Event.CvpProgramUpdatedEvent);
  // An empty fault list shows that the drop was used up, so the refresh was really tried. Without
  // this check, a refresh that never ran would pass too.
  expect(await practice.faults()).toEqual([]);
  expect(apolloClient.readQuery({ query: CvpProgramDataDocument })).not.toBeNull();
});

// No event is received here: the bank changes the programme unannounced, and the null can reach
// the cache only because `catchUpOnRewards` asks again.
test('a programme that was changed while the phone was away is caught up on', async () => {
  const query = CvpProgramDataDocument;
  await apolloClient.query({ query });
  await createPracticeClient(bank.url).scenario('ada', 'no-programme');

  await catchUpOnRewards();
  expect(apolloClient.readQuery({ query })?.cvpProgramData.customerCvpProgramType).toBeNull();
});

test.each([Event.LoanUnderVerificationEvent, Event.SplitPurchaseLoanRejectedEvent])(
  'with %s, what the hub and the home screen say of a loan’s documents is stale',
  async (event) => {
    // Cache field names include their arguments, so the two entries are written in that form. Both
    // must be gone after the event, while the query root itself stays.
    const told = { 'locApplication({})': { id: 'loan' }, 'dashboardNotices({})': [] };
    apolloClient.cache.restore({ ROOT_QUERY: { __typename: 'Query', ...told } });
    await receive(event, { locId: 'loan' });
    expect(apolloClient.cache.extract()).toEqual({ ROOT_QUERY: { __typename: 'Query' } });
  },
);

test('changed holdings drop the investment balances', async () => {
  const query = InvestmentBalancesDocument;
  await apolloClient.query({ query });

  // Timers are faked after the query and before the event, so one set while the event is handled
  // can be run at once instead of waited for. Real timers are back before `waitFor` polls for the
  // result.
  jest.useFakeTimers();
  await receive(Event.InvestmentHoldingsUpdatedEvent);
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
  await waitFor(() => expect(apolloClient.readQuery({ query })).toBeNull());
});

// Status and type both count: an accepted exchange or fund event drops the accounts, while a limit
// order, a rejection or a missing payload leaves them cached.
test.each([
  [{ status: 'ACCEPTED', type: 'EXCHANGE' }, true],
  [{ status: 'ACCEPTED', type: 'INVESTMENT_FUND' }, true],
  [{ status: 'ACCEPTED', type: 'LIMIT_ORDER' }, false],
  [{ status: 'REJECTED', type: 'EXCHANGE' }, false],
  [undefined, false],
])('an exchange event with %j makes the balances stale: %p', async (payload, isStale) => {
  await apolloClient.query(accounts);

  await receive(Event.FxTransactionEvent, payload);
  // One turn of the timer queue lets work that the event left unawaited finish. `waitFor` would
  // not do here, as in the false cases there is no change to wait for.
  await new Promise((resolve) => setTimeout(resolve));
  expect(apolloClient.readQuery(accounts) === null).toBe(isStale);
});

test('a card that was added to a phone wallet asks for approval', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams');
  await receive(Event.ManualProvisioningEvent);
  // Comparing the whole call list also proves that there was one navigation only, and that it
  // carried no parameters.
  expect(navigate.mock.calls).toEqual([['ForceWalletVerification']]);
});
