import type { Wording } from '../content/DomainContent.ts';
import { printedDay } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import type { DomainClosure, Requirement } from '../offboarding/DomainClosure.ts';
import type { Dependent, Ending } from '../offboarding/endings.ts';
import { planNameOf } from './plans.ts';
import { isActive, isHeld, nextPremiumOf, type Policy, policiesOf } from './policies.ts';
import { askByPost, claimsOf } from './servicing/claims.ts';
import { CLAIMS_EMAIL, sendInsurerLetter } from './servicing/insurerLetter.ts';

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

const outlivesAccount = (policy: Policy) => isActive(policy) && !hasPremiumsToCome(policy);

const howToClaim = ({ id, endDay }: Policy): Wording => {
  const { en, zh } = printedDay(endDay);
  return {
    en: `Policy ${id} covers you until ${en}. To claim without the app, email ${CLAIMS_EMAIL}.`,
    zh: `保單 ${id} 的保障至 ${zh}。毋須使用應用程式，電郵至 ${CLAIMS_EMAIL} 即可索償。`,
  };
};

function coverThatGoesOn(policy: Policy): Requirement {
  const name = planNameOf(policy);
  const { en, zh } = howToClaim(policy);
  return {
    key: `cover-${policy.id}`,
    section: 'BEFORE_YOU_GO',
    title: { en: `${name.en} goes on`, zh: `${name.zh}將繼續生效` },
    advice: { en: `${en} Save its documents first.`, zh: `${zh}請先儲存保單文件。` },
    destination: 'INSURANCE',
    isDone: false,
  };
}

/** Premiums need an account. Cover that is paid for runs to its end without one. */
export const insuranceClosure: DomainClosure = {
  requirements(bank, customerId) {
    const policies = policiesOf(bank, customerId);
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
      ...policies.filter(outlivesAccount).map(coverThatGoesOn),
    ];
  },
  close(bank, customerId) {
    for (const policy of policiesOf(bank, customerId).filter(outlivesAccount))
      sendInsurerLetter(bank, customerId, howToClaim(policy));
    for (const claim of policiesOf(bank, customerId).flatMap(({ id }) => claimsOf(bank, id)))
      if (claim.status === 'ADDITIONAL_INFO_REQUIRED') askByPost(bank, customerId, claim);
  },
};
