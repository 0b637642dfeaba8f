import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import type { Currency } from '../fx/rates.ts';
import { notify } from '../notifications/notify.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    TD_ACCOUNT_OPEN: { id: string };
    TD_AUTO_RENEW_OPEN: { id: string };
  }
}

type Deposit = { id: string; customerId: string; currencyCode: Currency; principalAmount: string };

export function notifyOpened(bank: Bank, { id, customerId, currencyCode }: Deposit): void {
  notify(bank, customerId, 'TD_ACCOUNT_OPEN', {
    title: { en: 'Time deposit opened', zh: '定期存款已開立' },
    body: {
      en: `Your ${currencyCode} time deposit has started to earn.`,
      zh: `你的 ${currencyCode} 定期存款已開始計息。`,
    },
    data: { id },
  });
}

export function notifyRenewed(bank: Bank, { id, customerId, currencyCode }: Deposit): void {
  notify(bank, customerId, 'TD_AUTO_RENEW_OPEN', {
    title: { en: 'Time deposit renewed', zh: '定期存款已續期' },
    body: {
      en: `Your ${currencyCode} time deposit has begun a new term.`,
      zh: `你的 ${currencyCode} 定期存款已自動續期。`,
    },
    data: { id },
  });
}

/** The principal is back in the main account, at maturity or earlier. `activityId` is the record of it. */
export function notifyPaidOut(bank: Bank, deposit: Deposit, activityId?: string): void {
  const money = printedMoney(deposit.principalAmount, deposit.currencyCode);
  const activity = bank.state.activities.find(({ id }) => id === activityId);
  notify(bank, deposit.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Time deposit paid out', zh: '定期存款已發還' },
    body: {
      en: `We’ve paid your deposit of ${money} into your main account.`,
      zh: `你的定期存款 ${money} 已存入主要戶口。`,
    },
    data: { transactionId: activity?.originalId ?? deposit.id },
  });
}

export function notifyNotOpened(bank: Bank, deposit: Deposit): void {
  const money = printedMoney(deposit.principalAmount, deposit.currencyCode);
  notify(bank, deposit.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Time deposit not opened', zh: '未能開立定期存款' },
    body: { en: `Your ${money} is back in your account.`, zh: `${money} 已退回你的戶口。` },
    data: { transactionId: deposit.id },
  });
}

export function notifyKept(bank: Bank, { id, customerId, currencyCode }: Deposit): void {
  notify(bank, customerId, 'TD_ACCOUNT_OPEN', {
    title: { en: 'Time deposit not closed', zh: '未能提前結束定期存款' },
    body: {
      en: `Your ${currencyCode} time deposit runs on, and no fee was taken.`,
      zh: `你的 ${currencyCode} 定期存款維持不變，並無收取費用。`,
    },
    data: { id },
  });
}
