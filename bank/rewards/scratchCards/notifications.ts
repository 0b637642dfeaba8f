/*
 * Puts together the bilingual messages about scratch cards and hands each one to notify. The
 * message for a new card and the reminder share one code and carry the campaign's id, while a
 * miles prize goes out under the code of miles transactions with the transaction's id. The
 * interface below ties each code to the shape of its data.
 */
import { grouped } from '../../content/figures.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import type { ScratchCampaign } from './campaigns.ts';
import type { ScratchCard } from './cards.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    SCRATCH_CARD_V2: { campaignId: string; messageCode: string };
    ZEPHYR_TRANSACTION: { transaction_id: string };
  }
}

/**
 * Keyed by a campaign's programme. The Chinese text goes straight behind other characters, so the
 * one that begins with a Latin word brings its own space.
 */
const PRIZES = {
  ZEPHYR: { en: 'Zephyr miles', zh: ' Zephyr 里數' },
  CASHBACK: { en: 'cashback', zh: '現金回贈' },
};

/** One purchase can bring a card of each campaign, so the message says what this one wins. */
export const notifyNewCard = (bank: Bank, customerId: string, { id: campaignId, programme }: ScratchCampaign) =>
  notify(bank, customerId, 'SCRATCH_CARD_V2', {
    title: { en: 'You’ve got a scratch card', zh: '你獲得一張刮刮卡' },
    body: {
      en: `Your purchase brought you one that wins ${PRIZES[programme].en}. Scratch it to see how much.`,
      zh: `你的簽賬為你帶來一張可贏取${PRIZES[programme].zh}的刮刮卡，立即刮開看看。`,
    },
    data: { campaignId, messageCode: 'SCRATCH_CARD_V2' },
  });

export const notifyLastDays = (bank: Bank, customerId: string, campaignId: string) =>
  notify(bank, customerId, 'SCRATCH_CARD_V2', {
    title: { en: 'One week left to scratch', zh: '刮刮卡尚餘一星期' },
    body: { en: 'Every card wins. Scratch yours before they expire.', zh: '張張有獎，記得在到期前刮開。' },
    data: { campaignId, messageCode: 'SCRATCH_CARD_V2' },
  });

/**
 * The amount is printed as miles, so this suits only a card whose prize was paid in them.
 */
export const notifyMilesPrize = (bank: Bank, { customerId, prizeAmount }: ScratchCard, transactionId: string) =>
  notify(bank, customerId, 'ZEPHYR_TRANSACTION', {
    title: { en: 'Your miles are here', zh: '里數已到賬' },
    body: {
      en: `Your scratch card won you ${grouped(prizeAmount)} Zephyr miles.`,
      zh: `你的刮刮卡贏得 ${grouped(prizeAmount)} Zephyr 里數。`,
    },
    data: { transaction_id: transactionId },
  });
