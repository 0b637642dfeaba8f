import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';

/** For whoever has sold all that they held of something: a plan would buy it again, by itself or with its basket. */
export function planGoesOn(bank: Bank, customerId: string, productCode: string): Wording | undefined {
  const baskets = bank.state.baskets.filter(({ allocations }) => allocations.some(({ ric }) => ric === productCode));
  const codes = [productCode, ...baskets.map((basket) => basket.productCode)];
  return bank.state.investmentPlans.some(
    (plan) =>
      plan.customerId === customerId &&
      codes.includes(plan.productCode) &&
      plan.status === 'ACTIVE' &&
      plan.frequency === 'MONTHLY',
  )
    ? { en: 'Your monthly plan will still buy more.', zh: '你的月供計劃仍會繼續買入。' }
    : undefined;
}
