import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { planNameOf } from './plans.ts';
import type { Policy } from './policies.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    BANCASSURANCE_PREMIUM_FAILED: Record<string, string>;
    BANCASSURANCE_POLICY_LAPSED: Record<string, string>;
  }
}

export function tellOfFailedPremium(bank: Bank, policy: Policy): void {
  const name = planNameOf(policy);
  notify(bank, policy.customerId, 'BANCASSURANCE_PREMIUM_FAILED', {
    title: { en: 'Insurance premium not paid', zh: '未能收取保費' },
    body: {
      en: `We couldn’t take the premium for your ${name.en} policy. You’re still covered, and we’ll try again tomorrow.`,
      zh: `我們未能收取你的${name.zh}保單的保費。保障仍然有效，我們明日會再次收取。`,
    },
    data: {},
  });
}

export function tellOfLapse(bank: Bank, policy: Policy): void {
  const name = planNameOf(policy);
  notify(bank, policy.customerId, 'BANCASSURANCE_POLICY_LAPSED', {
    title: { en: 'Your cover has ended', zh: '你的保障已終止' },
    body: {
      en: `Your ${name.en} policy has lapsed, because its premium wasn’t paid. You can apply again at any time.`,
      zh: `你的${name.zh}保單因未繳保費而失效。你可隨時重新投保。`,
    },
    data: {},
  });
}
