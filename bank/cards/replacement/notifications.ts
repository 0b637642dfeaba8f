import type { Bank } from '../../frame/bank.ts';
import { advertise, notify } from '../../notifications/notify.ts';

type NoData = Record<string, never>;

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    CARD_DELIVERY: NoData;
    CARD_UPGRADE: NoData;
    CARD_RENEWAL_ADDRESS_CONFIRMATION: NoData;
    CARD_MANUAL_RENEWAL_REMINDER: NoData;
  }
}

export const CONFIRM_ADDRESS = {
  title: { en: 'Your card expires soon', zh: '你的卡即將到期' },
  body: { en: 'Confirm your address, so that your new card reaches you.', zh: '請確認地址，以便我們寄出新卡。' },
};

export const notifyAddressWanted = (bank: Bank, customerId: string) =>
  notify(bank, customerId, 'CARD_RENEWAL_ADDRESS_CONFIRMATION', { ...CONFIRM_ADDRESS, data: {} });

export const remindToRenew = (bank: Bank, customerId: string) =>
  notify(bank, customerId, 'CARD_MANUAL_RENEWAL_REMINDER', {
    title: CONFIRM_ADDRESS.title,
    body: { en: 'You can order your new card now, free of charge.', zh: '你現在可以免費申請新卡。' },
    data: {},
  });

export const notifyCardOrdered = (bank: Bank, customerId: string) =>
  notify(bank, customerId, 'CARD_DELIVERY', {
    title: { en: 'We’re making your new card', zh: '我們正在製作你的新卡' },
    body: { en: 'Follow its delivery in the app.', zh: '你可在應用程式內查看郵寄進度。' },
    data: {},
  });

export const offerUpgrade = (bank: Bank, customerId: string) =>
  advertise(bank, customerId, 'CARD_UPGRADE', {
    title: { en: 'Upgrade to metal', zh: '升級至金屬卡' },
    body: { en: 'You can swap your card for a metal one.', zh: '你可將你的卡換成金屬卡。' },
    data: {},
  });
