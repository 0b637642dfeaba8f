import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    KIV_PLUS_ENDED: Record<string, never>;
  }
}

export function notifyPlanEnded(bank: Bank, customerId: string, minimumAverageBalance: string) {
  const minimum = printedMoney(minimumAverageBalance, 'HKD');
  notify(bank, customerId, 'KIV_PLUS_ENDED', {
    title: { en: 'Your KivPlus plan has ended', zh: '你的 KivPlus 計劃已結束' },
    body: {
      en: `Your average balance last month was below ${minimum}. Reach it in any month, and you’re a member from the next.`,
      zh: `你上月的平均結餘低於 ${minimum}。任何一個月達標，翌月即可再次成為會員。`,
    },
    data: {},
  });
}
