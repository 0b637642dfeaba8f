/*
 * Checks the order of time deposits, the list of locked money and the offers that lead from the
 * dashboard. Tracking and navigation are replaced by spies that write into one shared array, so a
 * test can compare the order of steps of different kinds, not just that they happened.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getToCreateNewFund, goToCreateTimeDeposit } from '#/app/dashboard/banners/bannerActions';
import { clickOnPill } from '#/app/dashboard/home/KivPlusAnimatedPill';
import { Tagger } from '#/core/analytics/Tagger';
import { TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { RampletEvents } from '#/screens/accounts/ramplet/rampletTaggings';
import { KivPlusEventNames } from '#/screens/rewards/kivPlus/kivPlusTaggings';
import { renderWithApp } from '#testing/renderWithApp';
import { sortTimeDeposits } from './accountGroups';
import { ZuzuvOvuvAccountList } from './ZuzuvOvuvAccountList';

/**
 * Call this before the code under test, or its first steps go to the real tracker and navigator.
 * The array is returned while still empty and fills as the spies are called.
 */
function recordSteps() {
  const steps: unknown[] = [];
  jest
    .spyOn(Tagger, 'track')
    .mockImplementation(({ eventName }, parameters?) => void steps.push([eventName, parameters]));
  // The arguments are kept as an array, so a route opened without parameters is recorded with its
  // name alone.
  jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation((...route) => void steps.push(route));
  return steps;
}

// Puts the real methods back, so that no test writes into the steps of an earlier one.
afterEach(() => jest.restoreAllMocks());

test('a deposit that has just been opened leads the list, and one that is closing ends it', () => {
  const { Opened, PendingOpening, PendingClosure } = TimeDepositAccountStatus;
  // Four cases in one list: a tie on the start, a closing deposit, one with no start and an old
  // one. 'this morning' and 'just now' share their start, so only their place in the input can
  // part them.
  const deposits = [
    { id: 'this morning', status: Opened, startDate: '2026-03-01T16:00:00Z' },
    { id: 'closing', status: PendingClosure, startDate: '2026-03-01T16:00:00Z' },
    { id: 'opening', status: PendingOpening, startDate: null },
    { id: 'just now', status: Opened, startDate: '2026-03-01T16:00:00Z' },
    { id: 'old', status: Opened, startDate: '2026-01-01T16:00:00Z' },
  ];
  expect(sortTimeDeposits(deposits).map(({ id }) => id)).toEqual([
    'opening',
    'just now',
    'this morning',
    'old',
    'closing',
  ]);
});

test('locked money is listed with HKD first, and its drawer closes before a row opens', async () => {
  const steps = recordSteps();
  // HKD is put second on purpose: the list must move it to the front and keep USD before CNY.
  const balances = (['USD', 'HKD', 'CNY'] as const).map((denomination) => ({
    denomination,
    balance: 1,
    hkdEquivBalance: 0,
    interestEarnedCurrentMonth: 0,
  }));
  await renderWithApp(<ZuzuvOvuvAccountList balances={balances} beforeNavigate={() => steps.push('close')} />);

  // Each press is awaited before the next, so the steps of two rows cannot mix.
  for (const row of screen.getAllByRole('button')) await fireEvent.press(row);
  // flatMap flattens one level only. Each row gives 'close' and then its route as a nested array,
  // six steps in all.
  expect(steps).toEqual(
    ['HKD', 'USD', 'CNY'].flatMap((denomination) => ['close', ['ZuzuvOvuvAccount', { denomination }]]),
  );
});

// Each row holds the press, the event it should track and the route it should open. The pill is
// pressed without a plan, which must be tracked as 'basic'.
test.each([
  [
    () => goToCreateTimeDeposit('USD'),
    ['time_deposit_hub_screen', { entry_point: 'account_list_banner' }],
    ['TimeDepositOpening', { screen: 'TimeDepositOpeningInputV2', params: { initDenomination: 'USD' } }],
  ],
  [
    () => getToCreateNewFund('CASH'),
    [RampletEvents.RAMPLET_HOMEPAGE_HALF_BANNER, { rewardType: 'CASH' }],
    ['CasaNewFundStack', { screen: 'CasaNewFundDetail', params: {} }],
  ],
  [
    () => clickOnPill(),
    [KivPlusEventNames.KIVPLUS_CLICK_ON_ENTRY_PILL, { kiv_plus_plan: 'basic' }],
    ['KivPlusBenefitScreen'],
  ],
])('an offer is tracked before it opens (%#)', (press, tracked, opened) => {
  const steps = recordSteps();
  press();
  expect(steps).toEqual([tracked, opened]);
});
