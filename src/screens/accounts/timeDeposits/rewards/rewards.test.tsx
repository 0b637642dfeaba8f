/*
 * Checks the cash tiers and the miles calculations as plain functions, with figures at and around
 * their limits. It then renders the miles button with texts put in the store, to see which of them
 * bring up the pill and its info button.
 */
import { screen } from '@testing-library/react-native';
import { setAppStrings } from '#/core/state/appSlice';
import { getCashTenor } from '#/domain/deposits/products/getEffectiveRewards';
import { calculatePrincipalFromZephyr, calculateZephyrEarned, getMiles } from '#/domain/deposits/products/miles';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { cashTier, milesTerms, openingProduct } from '../testProducts';
import { ZephyrButton } from './RewardButton';

// The new funds must cover the whole deposit: 10,000.01 against 10,000 is a cent short and stays
// at 0.02. The deposit must also reach the tier, which 9,999 doesn't. At 400,000 the high ticket
// rate replaces the new funds rate.
test.each([
  [9_999, 500_000, 0.02],
  [10_000, 10_000, 0.03],
  [10_000.01, 10_000, 0.02],
  [399_999.99, 500_000, 0.03],
  [400_000, 500_000, 0.04],
  [400_000, 399_999, 0.02],
])('%s with new funds of %s earns the cash rate %s', (amount, newFunds, rate) => {
  const product = openingProduct({
    existingFundsRate: 0.02,
    newFunds: cashTier(10_000, 0.03),
    highTicket: cashTier(400_000, 0.04),
  });
  // At 0.04 both flags are expected, as a high ticket deposit counts as new funds too.
  expect(getCashTenor(product, amount, newFunds)).toMatchObject({
    effectiveRate: rate,
    isNewFunds: rate > 0.02,
    isHighTicket: rate === 0.04,
  });
});

// Miles round down: 3999.99 × 0.25 is 999.9975 and gives 999. Yet 100 × 0.29 must give 29, though
// floating point puts it just under. Deposits round up to the cent, so 1000 / 3 gives 333.34. A
// deposit or a rate of 0 gives undefined.
test.each([
  [calculateZephyrEarned, 3999.99, 0.25, 999],
  [calculateZephyrEarned, 100, 0.29, 29],
  [calculateZephyrEarned, 0, 0.25, undefined],
  [calculatePrincipalFromZephyr, 2501, 0.25, 10004],
  [calculatePrincipalFromZephyr, 1000, 3, 333.34],
  [calculatePrincipalFromZephyr, 2500, 0, undefined],
])('%p of %s at %s miles a dollar is %s', (calculate, figure, milesPerUnit, result) => {
  expect(calculate(figure, { zephyrReward: milesTerms(milesPerUnit) })).toBe(result);
});

test('a cabin that a flight lacks needs 0 miles, an unknown one nothing', () => {
  expect(['economy', 'business', 'premium'].map((cabin) => getMiles({ economy: 7500 }, cabin))).toEqual([
    7500,
    0,
    undefined,
  ]);
});

const PILL = 'accounts.timeDeposit.openingV2.rewards.zephyr.pill';

// The first case has a drawer title but no label, and so neither pill nor info button. In the
// second a title of one space counts as empty.
test.each([
  ['', 'About it', false, false],
  ['Bonus on {zephyrAmount}', ' ', true, false],
  ['Bonus on {zephyrAmount}', 'About it', true, true],
])('editors decide on the miles pill with "%s" and on its drawer with "%s"', async (label, title, hasPill, hasInfo) => {
  const store = createTestStore();
  store.dispatch(
    setAppStrings({ [`${PILL}.label`]: { 'en-US': label }, [`${PILL}.drawer.title`]: { 'en-US': title } }),
  );
  await renderWithApp(
    <ZephyrButton
      reward={{ isSupported: true, zephyrAmount: 1250 }}
      denomination="HKD"
      isSelected
      onPress={jest.fn()}
    />,
    { store },
  );

  // The button groups the digits, while the pill's text uses the raw figure. The reward itself has
  // the role radio, so a query for a button finds the info button alone.
  expect(screen.getByText('1,250')).toBeTruthy();
  expect(Boolean(screen.queryByText('Bonus on 1250'))).toBe(hasPill);
  expect(Boolean(screen.queryByRole('button'))).toBe(hasInfo);
});
