import type { Wording } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { withReason } from '../notifications/reasons.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    SAVING_RULE_INSUFFICIENT_BALANCE: Record<string, never>;
  }
}

/** Opens "Add money", which is what is missing mostly. */
export const notifyMissedSaving = (bank: Bank, customerId: string, reason: Wording) =>
  notify(bank, customerId, 'SAVING_RULE_INSUFFICIENT_BALANCE', {
    title: { en: 'Your saving rule was missed', zh: '未能執行儲蓄指示' },
    body: withReason({ en: 'Today’s saving wasn’t moved.', zh: '今日未有轉入儲蓄。' }, reason),
    data: {},
  });
