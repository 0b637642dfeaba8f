import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    SAVING_RULE_INSUFFICIENT_BALANCE: Record<string, never>;
  }
}

export const notifyMissedSaving = (bank: Bank, customerId: string) =>
  notify(bank, customerId, 'SAVING_RULE_INSUFFICIENT_BALANCE', {
    title: { en: 'Your saving rule was missed', zh: '未能執行儲蓄指示' },
    body: {
      en: 'There wasn’t enough money in your account. Add some to stay on track.',
      zh: '你的戶口結餘不足，存入款項即可繼續儲蓄。',
    },
    data: {},
  });
