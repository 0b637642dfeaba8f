/*
 * Words two notifications in English and Chinese and passes them to notify. The one about the
 * application serves a denial and a request for new photos alike, so its text does not give away
 * which it is.
 */
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';

/**
 * Both kinds carry no data, hence the empty record.
 */
declare module '../notifications/notify.ts' {
  interface NotificationData {
    ACCOUNT_OPENED: Record<string, never>;
    ApplicationUpdated: Record<string, never>;
  }
}

export const tellOfOpenedAccount = (bank: Bank, customerId: string) =>
  notify(bank, customerId, 'ACCOUNT_OPENED', {
    title: { en: 'Welcome to Kiv Bank', zh: '歡迎加入 Kiv Bank' },
    body: { en: 'Your account is ready.', zh: '你的戶口已開立。' },
    data: {},
  });

/** Whoever logs in is shown the news itself. */
export const tellOfApplication = (bank: Bank, customerId: string) =>
  notify(bank, customerId, 'ApplicationUpdated', {
    title: { en: 'Your application', zh: '你的開戶申請' },
    body: { en: 'There’s news about your application. Log in to see it.', zh: '你的申請有最新消息，請登入查看。' },
    data: {},
  });
