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
      en: `You’ve earned the full ${cap} HKD. Your purchases earn cashback again from the 1st.`,
      zh: `你已賺取全數 ${cap} HKD，下月 1 日起簽賬可再享現金回贈。`,
    },
    data: {},
  });
