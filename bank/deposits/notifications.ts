import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    TD_ACCOUNT_OPEN: { id: string };
    TD_AUTO_RENEW_OPEN: { id: string };
  }
}

type Deposit = { id: string; customerId: string; currencyCode: string };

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
