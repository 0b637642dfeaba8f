import type { Bank } from '../frame/bank.ts';
import type { DomainClosure } from '../offboarding/DomainClosure.ts';
import type { Dependent, Ending } from '../offboarding/endings.ts';
import { planNameOf } from './plans.ts';
import { isHeld, nextPremiumOf, type Policy, policiesOf } from './policies.ts';

const hasPremiumsToCome = (policy: Policy) => isHeld(policy) && (policy.renews || nextPremiumOf(policy) !== undefined);

/** Cover outlasts the credit line that pays for it, so its premiums move to the main account. */
export const premiumsOn = (bank: Bank, { kind, customerId }: Ending): Dependent[] =>
  policiesOf(bank, customerId)
    .filter((policy) => kind === 'creditLine' && policy.paymentMethod === 'CREDIT' && hasPremiumsToCome(policy))
    .map((policy) => {
      const { en, zh } = planNameOf(policy);
      return {
        customerId,
        title: { en: `Premiums for ${en}`, zh: `${zh}的保費` },
        outcome: 'GOES_ON',
        settle() {
          policy.paymentMethod = 'CASH';
        },
      };
    });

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
        isDone: !policies.some(hasPremiumsToCome),
      },
    ];
  },
};
