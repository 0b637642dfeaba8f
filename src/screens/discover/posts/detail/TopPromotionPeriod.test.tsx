/*
 * Checks what the pill reads around the end of a promotion and without an end date. The flag is
 * switched on first, as the component draws no pill without it.
 */
import { screen } from '@testing-library/react-native';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { TopPromotionPeriod } from './TopPromotionPeriod';

// Today is fixed at the third row's day, so the first row lies five days ahead and the fourth one
// behind.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T09:00:00+08:00') }));

test.each([
  ['2026-03-15', '5 days left'],
  ['2026-03-11', '1 day left'],
  ['2026-03-10', 'Last day'],
  ['2026-03-09', 'Ended'],
  [undefined, 'Ended'],
])('a promotion until %s reads %s', async (endDate, text) => {
  const store = createTestStore();
  store.dispatch(setCustomerFeatureFlags({ bottom_promote_period: { enabled: true } }));
  await renderWithApp(<TopPromotionPeriod period="" endDate={endDate} />, { store });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
