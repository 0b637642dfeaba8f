import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';

/** For whoever has sold all that they held of something: a plan would buy it again. */
export const planGoesOn = (bank: Bank, customerId: string, productCode: string): Wording | undefined =>
  bank.state.investmentPlans.some(
    (plan) => plan.customerId === customerId && plan.productCode === productCode && plan.status === 'ACTIVE',
  )
    ? { en: 'Your monthly plan will still buy more.', zh: '你的月供計劃仍會繼續買入。' }
    : undefined;
