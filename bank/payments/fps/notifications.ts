import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import type { ProxyType } from './registrations.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    FPS_ADDRESSING: Record<string, never>;
  }
}

const NAMES: Record<ProxyType, { en: string; zh: string }> = {
  PHONE: { en: 'phone number', zh: '電話號碼' },
  EMAIL: { en: 'email address', zh: '電郵地址' },
  HKID: { en: 'HKID number', zh: '香港身份證號碼' },
};

/** Also a warning, should somebody else have registered it. */
export const notifyRegistered = (bank: Bank, customerId: string, type: ProxyType) =>
  notify(bank, customerId, 'FPS_ADDRESSING', {
    title: { en: 'You’re registered for FPS', zh: '已登記轉數快' },
    body: {
      en: `People can now pay you at Kiv with your ${NAMES[type].en}.`,
      zh: `其他人現可透過你的${NAMES[type].zh}轉賬至你的 Kiv 戶口。`,
    },
    data: {},
  });

/** After a change of their own. Whoever loses an address to somebody else reads it with that news. */
export const notifyLapsed = (bank: Bank, customerId: string, type: ProxyType) =>
  notify(bank, customerId, 'FPS_ADDRESSING', {
    title: { en: 'Your FPS registration has ended', zh: '轉數快登記已失效' },
    body: {
      en: `Your old ${NAMES[type].en} no longer receives FPS payments at Kiv. Register again to be paid with the new one.`,
      zh: `你的舊${NAMES[type].zh}已不能在 Kiv 收取轉數快款項。如要以新的${NAMES[type].zh}收款，請重新登記。`,
    },
    data: {},
  });
