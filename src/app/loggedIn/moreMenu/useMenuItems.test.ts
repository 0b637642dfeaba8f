/*
 * Checks what pressing an entry of the More menu tracks and opens, and which entries are offered.
 * The press helper renders the hook, replaces tracking and navigation with spies that write into
 * one list, and presses a single entry. Comparing that list therefore checks the order as well as
 * the content. Where a case needs flags or customer data, the test puts them into the store before
 * pressing.
 */
import { Tagger } from '#/core/analytics/Tagger';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService, navigationRef } from '#/core/navigation/NavigationService';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { setIsCnidHolder, setIsPCLOEnrolled } from '#/domain/customer/customerSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useMenuItems } from './useMenuItems';

/** What a press sends and opens, in order. */
async function press(entry: string, store = createTestStore()) {
  const steps: string[] = [];
  jest.spyOn(Tagger, 'track').mockImplementation(({ eventName }) => void steps.push(eventName));
  // Readiness is faked and dispatch replaced, so that a navigation ends in the list instead of in
  // a navigator.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    if ('payload' in action && action.payload && 'name' in action.payload) steps.push(String(action.payload.name));
  });

  const { result } = await renderHookWithApp(useMenuItems, { store });
  // An entry that is not offered is not found, so nothing is pressed and the list stays empty. The
  // await lets a handler that returns a promise finish, although its type says void.
  await result.current
    .flatMap(({ items }) => items)
    .find(({ iconType }) => iconType === entry)
    ?.onPress();
  return steps;
}

// The spies sit on objects shared by the tests, so without this a mocked answer would reach into
// the next one.
afterEach(() => jest.restoreAllMocks());

test('the time deposit is tracked before it opens', async () => {
  expect(await press('timeDeposit')).toEqual(['time_deposit_hub_screen', 'TimeDepositOpening']);
});

test.each([
  ['may join KivPicks', setIsPCLOEnrolled(false), ['view_kiv_picks_enrollment', 'KivPicksEnrolmentStack']],
  ['has joined', setIsPCLOEnrolled(true), ['RewardsHubHome']],
  ['is not known to have joined or not', setIsPCLOEnrolled(null), ['RewardsHubHome']],
  ['holds a mainland identity card', setIsCnidHolder(true), ['RewardsHubHome']],
  ['is not offered KivPicks', setCustomerFeatureFlags({}), ['RewardsHubHome']],
])('rewards for a customer who %s', async (_, action, steps) => {
  // The row's action must come after the flag: the last row takes the flag away again by setting
  // an empty set.
  const store = createTestStore();
  store.dispatch(setCustomerFeatureFlags({ reward_hub_v2: { enabled: true } }));
  store.dispatch(action);
  expect(await press('rewards', store)).toEqual(steps);
});

test('no insurance is offered to whoever cannot buy any', async () => {
  const store = createTestStore();
  store.dispatch(setIsCnidHolder(true));
  expect(await press('insuranceHub', store)).toEqual([]);
  // An empty list above would also result from an empty menu, so this shows that the other entries
  // are still there.
  expect(await press('timeDeposit', store)).toContain('TimeDepositOpening');
});

test.each([
  [true, ['view_home_insurance_page_hoin', 'HomeInsuranceStack']],
  [false, []],
])('home insurance, where its flag is %s', async (enabled, steps) => {
  const store = createTestStore();
  store.dispatch(setCustomerFeatureFlags({ insurance_home: { enabled } }));
  expect(await press('homeInsurance', store)).toEqual(steps);
});

test.each([
  [{ hasActiveCredit: true }, 'MoreMenuScreen', ['CreditAccountHomeV2']],
  [{ hasPendingApplication: true }, 'MoreMenuScreen', ['CreditAccountHome']],
  [{}, 'MoreMenuScreen', ['CreditAccountCreationHome']],
  [{ hasActiveCredit: true }, 'Dashboard', []],
])('credit with %j, when the answer finds the customer on %s', async (creditAccountMetadata, route, steps) => {
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { creditAccountMetadata } });
  // The first reading of the route gives the menu, later ones the row's route. The last row thus
  // plays a customer who leaves while the query is under way: nothing may open, even with an
  // active credit.
  jest.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValueOnce('MoreMenuScreen').mockReturnValue(route);
  expect(await press('credit')).toEqual(steps);
});
