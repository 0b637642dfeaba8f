/*
 * Tests both ends of a promotion's period: its first and last day count, the days just outside
 * don't.
 */
import { isActiveZephyrPromotion } from './useIsZephyrPromotionActive';

test.each([
  ['2026-12-31', false],
  ['2027-01-01', true],
  ['2027-01-31', true],
  ['2027-02-01', false],
] as const)('miles promised for January are shown on %s: %s', (today, isActive) => {
  const promotion = { kind: 'ZEPHYR', firstDay: '2027-01-01', lastDay: '2027-01-31' } as const;
  expect(isActiveZephyrPromotion(promotion, today)).toBe(isActive);
});
