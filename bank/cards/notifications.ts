import type { Wording } from '../content/DomainContent.ts';
import { inHkd } from '../content/figures.ts';
import type {} from '../credit/limits/nearLimit.ts';
import type {} from '../credit/notifications.ts';
import { isClosed } from '../customer/mayMoveMoney.ts';
import { sendLetter } from '../customer/sendLetter.ts';
import { printedDay } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { REASONS, withReason } from '../notifications/reasons.ts';
import type { Card } from './cards.ts';

type NoData = Record<string, never>;

declare module '../notifications/notify.ts' {
  interface NotificationData {
    AUTHORIZED_CARD_TRANSACTION: { transactionId: string };
    TRANSACTION_DECLINED_INSUFFICIENT_DAILY_LIMIT: NoData;
    INSUFFICIENT_ALL_CARD_PURCHASE_DAILY_LIMIT: NoData;
    INSUFFICIENT_NON_RECURRING_CNP_DAILY_LIMIT: NoData;
    TRANSACTION_DECLINED_INSUFFICIENT_FUNDS: NoData;
    CARD_ACTIVATION: NoData;
    WALLET_VERIFICATION_REQUIRED: NoData;
    WALLET_VERIFICATION_APPROVE: NoData;
    WALLET_VERIFICATION_REJECT: NoData;
  }
}

const DECLINES = {
  blocked: { en: 'The card was locked.', zh: '此卡當時已鎖定。' },
  ended: { en: 'The card was no longer valid.', zh: '此卡當時已失效。' },
  detailsUnconfirmed: REASONS.details,
  notActivated: { en: 'Your card wasn’t activated yet.', zh: '你的卡當時尚未啟動。' },
  funds: { code: 'TRANSACTION_DECLINED_INSUFFICIENT_FUNDS', en: 'There wasn’t enough money.', zh: '可用金額不足。' },
  lineOnHold: {
    code: 'CREDIT_PAYMENT_OVERDUE',
    en: 'Kiv Credit was on hold because of an overdue repayment. You can use it again once that is made.',
    zh: 'Kiv 信貸當時因逾期還款而暫停，還款後即可再用。',
  },
  lineClosing: { en: 'Kiv Credit was closed or closing.', zh: 'Kiv 信貸當時已結束或即將結束。' },
  creditLimit: { code: 'CREDIT_SPENT', en: 'It was more than Kiv Credit had left.', zh: '超出 Kiv 信貸的可用額。' },
  cashLimit: {
    code: 'TRANSACTION_DECLINED_INSUFFICIENT_DAILY_LIMIT',
    en: 'It was over your daily cash limit.',
    zh: '超出每日提款限額。',
  },
  overseasCashLimit: {
    code: 'TRANSACTION_DECLINED_INSUFFICIENT_DAILY_LIMIT',
    en: 'It was over your daily limit for cash abroad.',
    zh: '超出每日海外提款限額。',
  },
  cashLimits: {
    code: 'TRANSACTION_DECLINED_INSUFFICIENT_DAILY_LIMIT',
    en: 'It was over your daily cash limit, and over the one for cash abroad.',
    zh: '超出每日提款限額及每日海外提款限額。',
  },
  purchaseLimit: {
    code: 'INSUFFICIENT_ALL_CARD_PURCHASE_DAILY_LIMIT',
    en: 'It was over your daily purchase limit.',
    zh: '超出每日簽賬限額。',
  },
  cardholderLimit: { en: 'It was over the monthly limit of this supplementary card.', zh: '超出此附屬卡的每月限額。' },
  onlineLimit: {
    code: 'INSUFFICIENT_NON_RECURRING_CNP_DAILY_LIMIT',
    en: 'It was over your daily online limit.',
    zh: '超出每日網上簽賬限額。',
  },
  purchaseLimits: {
    code: 'TRANSACTION_DECLINED_INSUFFICIENT_DAILY_LIMIT',
    en: 'It was over your daily purchase limit, and over the one for online purchases.',
    zh: '超出每日簽賬限額及每日網上簽賬限額。',
  },
} as const;

export type DeclineReason = keyof typeof DECLINES;

export const wordingOf = (reason: DeclineReason): Wording => ({ en: DECLINES[reason].en, zh: DECLINES[reason].zh });

type Transaction = { transactionId: string; amount: string; merchant: string };

/** The account holder knows a supplementary card by who has it. */
export const spentMessage = (card: Card, { transactionId, amount, merchant }: Transaction) => ({
  title: { en: 'Card transaction', zh: '卡交易' },
  body: card.cardholderId
    ? {
        en: `${inHkd(amount)} at ${merchant}, with the supplementary card of ${card.embossName}.`,
        zh: `${card.embossName} 以附屬卡於 ${merchant} 交易 ${inHkd(amount)}。`,
      }
    : {
        en: `${inHkd(amount)} at ${merchant}, with your card ending ${card.last4}.`,
        zh: `你以尾號 ${card.last4} 的卡於 ${merchant} 交易 ${inHkd(amount)}。`,
      },
  data: { transactionId },
});

export function notifySpent(bank: Bank, card: Card, transaction: Transaction): void {
  notify(bank, card.customerId, 'AUTHORIZED_CARD_TRANSACTION', spentMessage(card, transaction));
}

/**
 * What reaches somebody who has left goes back to the merchant. They have no app any more, and hear of it by post.
 * `cardholder` is who paid with a supplementary card.
 */
export function notifyRefunded(
  bank: Bank,
  { customerId }: Card,
  { transactionId, amount, merchant, cardholder }: Transaction & { cardholder?: string },
): void {
  const hasLeft = isClosed(bank, customerId);
  const message = hasLeft
    ? {
        title: { en: 'Refund sent back', zh: '退款已退回商戶' },
        body: {
          en: `${merchant} has refunded ${inHkd(amount)}, but your account is closed, so we sent the money back. Ask them to pay you another way.`,
          zh: `${merchant} 退款 ${inHkd(amount)}，但你的戶口已結束，款項已退回商戶。請聯絡商戶以其他方式退款。`,
        },
      }
    : {
        title: { en: 'Refund received', zh: '已收到退款' },
        body: cardholder
          ? {
              en: `${merchant} has refunded ${inHkd(amount)}, paid with the supplementary card of ${cardholder}.`,
              zh: `${merchant} 已退回 ${cardholder} 以附屬卡支付的 ${inHkd(amount)}。`,
            }
          : { en: `${merchant} has refunded ${inHkd(amount)}.`, zh: `${merchant} 已退回 ${inHkd(amount)}。` },
      };
  notify(bank, customerId, 'AUTHORIZED_CARD_TRANSACTION', { ...message, data: { transactionId } });
  if (hasLeft) sendLetter(bank, customerId, message.body);
}

/** For a payment that the customer has reported. */
export function notifyReimbursed(bank: Bank, card: Card, { transactionId, amount, merchant }: Transaction): void {
  notify(bank, card.customerId, 'AUTHORIZED_CARD_TRANSACTION', {
    title: { en: 'Reported payment given back', zh: '已退回舉報交易的款項' },
    body: {
      en: `We’ve looked into your report, and given back ${inHkd(amount)} that was paid to ${merchant}.`,
      zh: `我們已調查你舉報的交易，並退回向 ${merchant} 支付的 ${inHkd(amount)}。`,
    },
    data: { transactionId },
  });
}

/** A decline that the customer cannot mend with a limit or with money opens the transaction itself. */
export function notifyDeclined(bank: Bank, card: Card, transaction: Transaction, reason: DeclineReason): void {
  const { transactionId, amount, merchant } = transaction;
  const decline = DECLINES[reason];
  const whose = card.cardholderId
    ? { en: ` with the supplementary card of ${card.embossName}`, zh: `${card.embossName} 以附屬卡` }
    : { en: '', zh: '' };
  const message = {
    title: { en: 'Card declined', zh: '交易被拒' },
    body: {
      en: `We declined ${inHkd(amount)} at ${merchant}${whose.en}. ${decline.en}`,
      zh: `${whose.zh}於 ${merchant} 的 ${inHkd(amount)} 交易被拒。${decline.zh}`,
    },
  };
  if ('code' in decline) notify(bank, card.customerId, decline.code, { ...message, data: {} });
  else notify(bank, card.customerId, 'AUTHORIZED_CARD_TRANSACTION', { ...message, data: { transactionId } });
}

/** `lastDay` is that of the card which is still in use. */
export function notifyCardArrived(bank: Bank, { customerId, last4 }: Card, lastDay?: string): void {
  const day = lastDay && printedDay(lastDay);
  notify(bank, customerId, 'CARD_ACTIVATION', {
    title: { en: 'Has your new card arrived?', zh: '收到新卡了嗎？' },
    body: withReason(
      {
        en: `Activate your card ending ${last4} with the code on its letter.`,
        zh: `請以信件上的啟動碼，啟動尾號 ${last4} 的卡。`,
      },
      day
        ? {
            en: `Until then your old one works, but not after ${day.en}.`,
            zh: `啟動前仍可使用舊卡，最遲至${day.zh}。`,
          }
        : undefined,
    ),
    data: {},
  });
}

export const notifyDeviceWaits = (bank: Bank, customerId: string, device: string) =>
  notify(bank, customerId, 'WALLET_VERIFICATION_REQUIRED', {
    title: { en: 'Is this your device?', zh: '這是你的裝置嗎？' },
    body: { en: `“${device}” wants to add your card to its wallet.`, zh: `「${device}」要求將你的卡加入手機錢包。` },
    data: {},
  });

export const notifyDeviceApproved = (bank: Bank, customerId: string, device: string) =>
  notify(bank, customerId, 'WALLET_VERIFICATION_APPROVE', {
    title: { en: 'Device approved', zh: '已批准裝置' },
    body: { en: `“${device}” can now pay with your card.`, zh: `「${device}」現可使用你的卡付款。` },
    data: {},
  });

export const notifyDeviceRejected = (bank: Bank, customerId: string, device: string) =>
  notify(bank, customerId, 'WALLET_VERIFICATION_REJECT', {
    title: { en: 'Device refused', zh: '已拒絕裝置' },
    body: {
      en: `“${device}” can’t use your card. If somebody else has its details, lock the card.`,
      zh: `「${device}」不能使用你的卡。如懷疑卡資料外洩，請鎖定你的卡。`,
    },
    data: {},
  });
