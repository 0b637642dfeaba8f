import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    CVP_BALANCE_UPDATE: Record<string, never>;
  }
}

export const notifyCapReached = (bank: Bank, customerId: string, cap: number) =>
  notify(bank, customerId, 'CVP_BALANCE_UPDATE', {
    title: { en: 'This month’s cashback is complete', zh: '本月現金回贈已全數賺取' },
    body: {
      en: `You’ve earned the full ${cap} HKD. See how to unlock unlimited cashback.`,
      zh: `你已賺取全數 ${cap} HKD。立即查看如何解鎖無上限現金回贈。`,
    },
    data: {},
  });
