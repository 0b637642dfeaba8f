import { grouped } from '../../content/figures.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import type { ScratchCard } from './cards.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    SCRATCH_CARD_V2: { campaignId: string; messageCode: string };
    ZEPHYR_TRANSACTION: { transaction_id: string };
  }
}

export const notifyNewCard = (bank: Bank, customerId: string, campaignId: string) =>
  notify(bank, customerId, 'SCRATCH_CARD_V2', {
    title: { en: 'You’ve got a scratch card', zh: '你獲得一張刮刮卡' },
    body: {
      en: 'Your purchase brought you a new card. Scratch it to see your prize.',
      zh: '你的簽賬為你帶來新卡，立即刮開看看獎賞。',
    },
    data: { campaignId, messageCode: 'SCRATCH_CARD_V2' },
  });

export const notifyLastDays = (bank: Bank, customerId: string, campaignId: string) =>
  notify(bank, customerId, 'SCRATCH_CARD_V2', {
    title: { en: 'One week left to scratch', zh: '刮刮卡尚餘一星期' },
    body: { en: 'Every card wins. Scratch yours before they expire.', zh: '張張有獎，記得在到期前刮開。' },
    data: { campaignId, messageCode: 'SCRATCH_CARD_V2' },
  });

export const notifyMilesPrize = (bank: Bank, { customerId, prizeAmount }: ScratchCard, transactionId: string) =>
  notify(bank, customerId, 'ZEPHYR_TRANSACTION', {
    title: { en: 'Your miles are here', zh: '里數已到賬' },
    body: {
      en: `Your scratch card won you ${grouped(prizeAmount)} Zephyr miles.`,
      zh: `你的刮刮卡贏得 ${grouped(prizeAmount)} Zephyr 里數。`,
    },
    data: { transaction_id: transactionId },
  });
