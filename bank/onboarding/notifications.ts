import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    ApplicationUpdated: Record<string, never>;
  }
}

const MESSAGES = {
  opened: {
    title: { en: 'Welcome to Kiv Bank', zh: '歡迎加入 Kiv Bank' },
    body: { en: 'Your account is ready.', zh: '你的戶口已開立。' },
  },
  news: {
    title: { en: 'Your application', zh: '你的開戶申請' },
    body: { en: 'There’s news about your application. Log in to see it.', zh: '你的申請有最新消息，請登入查看。' },
  },
};

export const notifyApplicant = (bank: Bank, customerId: string, message: keyof typeof MESSAGES) =>
  notify(bank, customerId, 'ApplicationUpdated', { ...MESSAGES[message], data: {} });
