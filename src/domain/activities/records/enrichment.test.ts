/*
 * Checks how the enrichment hooks read a record's fields under different feature flags. Each case
 * renders a hook with a store in which just the named flags are on.
 */
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useBillPaymentPaymentHolidayActivities, useSplitPurchasePromotionsOnActivities } from './enrichment';

const field = (keyString: string, fieldValue: string) => ({ keyString, fieldValue });
/**
 * The first field decides the pill. The second carries REPAYMENT, which makes the record count as
 * related to a payment holiday.
 */
const onHoliday = [field('PAYMENT_HOLIDAY_ELIGIBILITY', 'ON_HOLIDAY'), field('TYPE', 'REPAYMENT')];

function withFlags(...names: string[]) {
  const store = createTestStore();
  // One name, "a", becomes { a: { enabled: true } }; a flag that is not named is left out of the
  // store's flags.
  store.dispatch(setCustomerFeatureFlags(Object.fromEntries(names.map((name) => [name, { enabled: true }]))));
  return { store };
}

// The second case shows that the flag does not govern the pill, only the related mark. In the
// third, an empty PAYMENT_HOLIDAY group still takes the place of the custom fields, so nothing is
// found.
test.each([
  [{ customFields: onHoliday }, ['payment_holidays_for_balance_transfer'], 'On payment holiday', true],
  [{ customFields: onHoliday }, [], 'On payment holiday', false],
  [
    { customFields: onHoliday, enrichment: [{ type: 'PAYMENT_HOLIDAY', fields: [] }] },
    ['payment_holidays_for_balance_transfer'],
    undefined,
    false,
  ],
])('a payment holiday in %j with the flags %j', async (record, flags, pill, isRelated) => {
  const { result } = await renderHookWithApp(() => useBillPaymentPaymentHolidayActivities(record), withFlags(...flags));
  expect(result.current.pill?.text).toBe(pill);
  expect(result.current.isBillPaymentPaymentHolidaysRelatedActivity).toBe(isRelated);
});

// Each flag opens its own half of the result. SPRING is no partner's code, so the title is the
// general one.
test.each([
  ['split_purchase_promo_free_instalment', { promotionTitle: '0% instalments', promotionId: undefined }],
  ['split_purchase_0_percent_screen', { promotionTitle: undefined, promotionId: 'SPRING' }],
])('a promotion under %s alone', async (flag, expected) => {
  const record = { enrichment: [{ type: 'LOAN', fields: [field('LOAN_PROMOTION', 'SPRING')] }] };
  const { result } = await renderHookWithApp(() => useSplitPurchasePromotionsOnActivities(record), withFlags(flag));
  expect(result.current).toEqual(expected);
});
