import { quoted, type Wording } from '../content/DomainContent.ts';
import { printedDay, printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { REASONS, unconfirmedDetails, withReason } from '../notifications/reasons.ts';
import { mayApplyAfter } from './eligibility.ts';
import { paymentMethodOf } from './paymentMethods.ts';
import { planNameOf } from './plans.ts';
import type { Policy } from './policies.ts';
import { addressLineOf } from './servicing/policyFacts.ts';
import { documentOf, MAX_ANNUAL_AGE, mayRenewAfter } from './travel/travellers.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    BANCASSURANCE_PREMIUM_FAILED: Record<string, string>;
    BANCASSURANCE_POLICY_LAPSED: Record<string, string>;
    BANCASSURANCE_POLICY_UPDATED: Record<string, string>;
  }
}

const reasonFor = (bank: Bank, policy: Policy): Wording =>
  paymentMethodOf(bank, policy) === 'CREDIT' ? REASONS.creditLine : REASONS.funds;

/** Whoever moves holds a policy for either home for a while, and a year of travel can be bought for others alone. */
function whatIsCovered(bank: Bank, policy: Policy): Wording {
  if (policy.productId === 'HOME') {
    const address = addressLineOf(policy.details.insuredAddress);
    return { en: ` for ${address}`, zh: `（${address}）` };
  }
  const travellers = policy.productId === 'TRAVEL' ? policy.details.insuredPersons : [];
  const holder = bank.state.customers[policy.customerId]?.idCardNumber;
  const [first, ...others] = travellers.some((person) => documentOf(person) === holder) ? [] : travellers;
  if (!first) return { en: '', zh: '' };
  const { en, zh } = quoted(first.fullName);
  if (others.length === 0) return { en: ` for ${en}`, zh: `（${zh}）` };
  return {
    en: ` for ${en} and ${others.length} other${others.length === 1 ? '' : 's'}`,
    zh: `（${zh}及另外 ${others.length} 人）`,
  };
}

/** The cover ends after `lastDay` unless the premium has been paid by then. */
export function tellOfFailedPremium(bank: Bank, policy: Policy, lastDay: string): void {
  const name = planNameOf(policy);
  const covered = whatIsCovered(bank, policy);
  const day = printedDay(lastDay);
  notify(bank, policy.customerId, 'BANCASSURANCE_PREMIUM_FAILED', {
    title: { en: 'Insurance premium not paid', zh: '未能收取保費' },
    body: withReason(
      {
        en: `We couldn’t take the premium for your ${name.en} policy${covered.en}. We’ll try again each day, and you stay covered until ${day.en}.`,
        zh: `我們未能收取你的${name.zh}${covered.zh}保單的保費，將會每日再次收取。在此期間，保障至 ${day.zh}仍然有效。`,
      },
      reasonFor(bank, policy),
    ),
    data: {},
  });
}

const TOO_OLD_FOR_A_YEAR: Wording = {
  en: `Annual cover takes travellers up to the age of ${MAX_ANNUAL_AGE}. You can still cover single trips.`,
  zh: `全年計劃只接受 ${MAX_ANNUAL_AGE} 歲或以下人士投保，你仍可為單次旅程投保。`,
};

/** Asks nobody to apply again whom the insurer no longer takes. */
function invitationAfter(bank: Bank, policy: Policy, invitation: Wording): Wording | undefined {
  if (!mayApplyAfter(bank, policy)) return undefined;
  return mayRenewAfter(policy) ? invitation : TOO_OLD_FOR_A_YEAR;
}

const AT_ANY_TIME: Wording = { en: 'You can apply again at any time.', zh: '你可隨時重新投保。' };

export function tellOfLapse(bank: Bank, policy: Policy): void {
  const name = planNameOf(policy);
  const covered = whatIsCovered(bank, policy);
  notify(bank, policy.customerId, 'BANCASSURANCE_POLICY_LAPSED', {
    title: { en: 'Your cover has ended', zh: '你的保障已終止' },
    body: withReason(
      {
        en: `Your ${name.en} policy${covered.en} has lapsed, because its premium wasn’t paid.`,
        zh: `你的${name.zh}${covered.zh}保單因未繳保費而失效。`,
      },
      invitationAfter(bank, policy, AT_ANY_TIME),
    ),
    data: {},
  });
}

const tell = (bank: Bank, { customerId }: Policy, title: Wording, body: Wording) =>
  notify(bank, customerId, 'BANCASSURANCE_POLICY_UPDATED', { title, body, data: {} });

/** The insurer has reviewed the application. Without its first premium, cover does not begin. */
export function tellOfDecision(bank: Bank, policy: Policy): void {
  const name = planNameOf(policy);
  if (policy.status === 'IN_FORCE') {
    const day = printedDay(policy.startDay);
    tell(
      bank,
      policy,
      { en: 'Your insurance application is accepted', zh: '你的投保申請已獲接納' },
      { en: `Your ${name.en} cover starts on ${day.en}.`, zh: `你的${name.zh}保障由 ${day.zh}起生效。` },
    );
  } else {
    tell(
      bank,
      policy,
      { en: 'Your insurance didn’t start', zh: '你的保險未能生效' },
      withReason(
        {
          en: `Your ${name.en} application was accepted, but we couldn’t take the first premium. You’re not covered. Please apply again.`,
          zh: `你的${name.zh}申請已獲接納，但我們未能收取首期保費，保障並未生效。請重新投保。`,
        },
        unconfirmedDetails(bank, policy.customerId) ?? reasonFor(bank, policy),
      ),
    );
  }
}

export function tellOfComingEnd(bank: Bank, policy: Policy): void {
  const name = planNameOf(policy);
  const covered = whatIsCovered(bank, policy);
  const day = printedDay(policy.endDay);
  const premium = printedMoney(policy.premium, 'HKD');
  if (policy.renews) {
    tell(
      bank,
      policy,
      { en: 'Your insurance renews soon', zh: '你的保險即將續保' },
      {
        en: `Your ${name.en} cover${covered.en} runs until ${day.en}, and then for another year. The premium is ${premium} ${policy.frequency === 'MONTHLY' ? 'a month' : 'a year'}.`,
        zh: `你的${name.zh}${covered.zh}保障至 ${day.zh}，其後自動續保一年，${policy.frequency === 'MONTHLY' ? '每月' : '每年'}保費為 ${premium}。`,
      },
    );
  } else {
    const invitation = { en: 'To stay covered, apply again.', zh: '如需繼續受保，請重新投保。' };
    tell(
      bank,
      policy,
      { en: 'Your insurance ends soon', zh: '你的保險即將到期' },
      withReason(
        {
          en: `Your ${name.en} cover${covered.en} ends on ${day.en}.`,
          zh: `你的${name.zh}${covered.zh}保障至 ${day.zh}止。`,
        },
        invitationAfter(bank, policy, invitation),
      ),
    );
  }
}

export function tellOfFirstPrice(bank: Bank, policy: Policy, firstDay: string): void {
  const name = planNameOf(policy);
  const day = printedDay(firstDay);
  const premium = printedMoney(policy.premium, 'HKD');
  tell(
    bank,
    policy,
    { en: 'Your free months end soon', zh: '免費保障期即將結束' },
    {
      en: `Your ${name.en} cover costs ${premium} a month from ${day.en}. You can still cancel it before then.`,
      zh: `由 ${day.zh}起，你的${name.zh}保障每月保費為 ${premium}。你仍可在該日前取消。`,
    },
  );
}

export function tellOfRenewal(bank: Bank, policy: Policy): void {
  const name = planNameOf(policy);
  const covered = whatIsCovered(bank, policy);
  const day = printedDay(policy.endDay);
  tell(
    bank,
    policy,
    { en: 'Your insurance has been renewed', zh: '你的保險已續保' },
    {
      en: `Your ${name.en} cover${covered.en} now runs until ${day.en}.`,
      zh: `你的${name.zh}${covered.zh}保障延續至 ${day.zh}。`,
    },
  );
}

export function tellOfEnd(bank: Bank, policy: Policy): void {
  const name = planNameOf(policy);
  const covered = whatIsCovered(bank, policy);
  tell(
    bank,
    policy,
    { en: 'Your cover has ended', zh: '你的保障已終止' },
    withReason(
      { en: `Your ${name.en} policy${covered.en} has expired.`, zh: `你的${name.zh}${covered.zh}保單已到期。` },
      invitationAfter(bank, policy, AT_ANY_TIME),
    ),
  );
}
