import { describeMarkupDiscount } from './markupDiscount';

const discounted = { hasMarkupDiscount: true, markup: 0.001, baseMarkup: 0.003, volumeBasedMarkupDiscount: 0.001 };

test.each([
  [{}, 'volumeBased', '66'],
  [{ markup: 0.003, baseMarkup: 0.005 }, 'volumeBased', '40'],
  [{ kivPlusMarkupDiscount: 0.001 }, 'kivPlus', '66'],
  [{ kivPlusMarkupDiscount: 0.001, promotionalOverriddenMarkup: 0, markup: 0 }, 'promotional', '100'],
  [{ volumeBasedMarkupDiscount: 0 }, undefined, undefined],
  [{ baseMarkup: 0 }, undefined, undefined],
  [{ markup: undefined }, undefined, undefined],
])('the pill for %j is %s', (change, reason, percent) => {
  const discount = describeMarkupDiscount({ ...discounted, ...change });
  expect([discount?.reason, discount?.values.markupDiscountFloor]).toEqual([reason, percent]);
});
