import type { Wording } from '../content/DomainContent.ts';
import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { withReason } from '../notifications/reasons.ts';
import type { SavingRule } from './savingRules.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    SAVING_RULE_INSUFFICIENT_BALANCE: Record<string, never>;
    GOAL_NOT_OPENED: Record<string, never>;
  }
}

/** Opens "Add money", which is what is missing mostly. The names are those of the goals that the rule moves money between. */
export function notifyMissedSaving(
  bank: Bank,
  { customerId, amount, currency }: SavingRule,
  { from, to }: { from?: string; to?: string },
  reason: Wording,
): void {
  const money = printedMoney(amount, currency);
  const body = {
    en: `Today’s ${to ? 'saving' : 'transfer'} of ${money}${from ? ` from “${from}”` : ''}${to ? ` for “${to}”` : ''} wasn’t moved.`,
    zh: `${to ? `「${to}」今日的儲蓄` : '今日的轉賬'} ${money} 未有${from ? `由「${from}」轉出` : '轉賬'}。`,
  };
  notify(bank, customerId, 'SAVING_RULE_INSUFFICIENT_BALANCE', {
    title: { en: 'Your saving rule was missed', zh: '未能執行儲蓄指示' },
    body: withReason(body, reason),
    data: {},
  });
}

export const notifyGoalNotOpened = (bank: Bank, customerId: string, name: string) =>
  notify(bank, customerId, 'GOAL_NOT_OPENED', {
    title: { en: 'We couldn’t create your goal', zh: '未能建立目標' },
    body: { en: `“${name}” wasn’t set up, and no money has moved.`, zh: `「${name}」未有建立，亦沒有轉出任何款項。` },
    data: {},
  });
