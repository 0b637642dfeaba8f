import type { DomainClosure } from '../offboarding/DomainClosure.ts';
import { isHeld, nextPremiumOf, policiesOf } from './policies.ts';

/** Premiums need an account. Cover that is paid for runs to its end without one. */
export const insuranceClosure: DomainClosure = {
  requirements(bank, customerId) {
    const policies = policiesOf(bank, customerId).filter(({ productId }) => productId !== 'HOME');
    if (policies.length === 0) return [];
    return [
      {
        key: 'insurance',
        section: 'PRODUCTS',
        title: { en: 'End your insurance payments', zh: '停止繳付保費' },
        advice: {
          en: 'Cancel the policies that still have premiums to come. One in review can be cancelled once it’s accepted.',
          zh: '請取消仍須繳付保費的保單。審批中的保單可於獲批後取消。',
        },
        destination: 'INSURANCE',
        isDone: !policies.some((policy) => isHeld(policy) && (policy.renews || nextPremiumOf(policy))),
      },
    ];
  },
};
