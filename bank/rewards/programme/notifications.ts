/*
 * Tells a customer in both languages that the month's capped cashback has been used up, under a
 * message code that carries no data.
 */
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    CVP_BALANCE_UPDATE: Record<string, never>;
  }
}

/**
 * The cap is passed in, so the sentence names the same amount that earnOnPurchase has just
 * compared with.
 */
export const notifyCapReached = (bank: Bank, customerId: string, cap: number) =>
  notify(bank, customerId, 'CVP_BALANCE_UPDATE', {
    title: { en: 'This month’s cashback is complete', zh: '本月現金回贈已全數賺取' },
    body: {
      en: `You’ve earned the full ${cap} HKD. Until the 1st, you earn more only at the supermarkets named in the app, or once your savings unlock unlimited cashback.`,
      zh: `你已賺取全數 ${cap} HKD。下月 1 日前，只有在應用程式所列超市簽賬，或存款達標解鎖無上限回贈後，才可繼續賺取回贈。`,
    },
    data: {},
  });
