import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { payerNameOf } from './descriptions.ts';
import type { Order } from './orders.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PAYMENT_TRANSACTION: { transactionId: string };
  }
}

export const moneyOf = ({ amount, currency }: { amount: string; currency: string }) =>
  `${new Decimal(amount).toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',')} ${currency}`;

export function notifyReceived(bank: Bank, order: Order, payeeId: string, transactionId: string): void {
  const [payer, money] = [payerNameOf(bank, order), moneyOf(order)];
  const wording = order.laisee
    ? {
        title: { en: 'You’ve got a laisee', zh: '你收到一封利是' },
        body: { en: `${payer} sent you a laisee. Tap to open it.`, zh: `${payer} 向你送上利是，立即拆開吧。` },
      }
    : {
        title: { en: 'Money received', zh: '已收到款項' },
        body: { en: `${payer} sent you ${money}.`, zh: `${payer} 向你轉賬了 ${money}。` },
      };
  notify(bank, payeeId, 'PAYMENT_TRANSACTION', { ...wording, data: { transactionId } });
}

export function notifySent(bank: Bank, order: Order, transactionId: string): void {
  const [payee, money] = [order.recipient.maskedName, moneyOf(order)];
  notify(bank, order.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Transfer sent', zh: '已完成轉賬' },
    body: { en: `You sent ${money} to ${payee}.`, zh: `你已向 ${payee} 轉賬 ${money}。` },
    data: { transactionId },
  });
}

export function notifyFailed(bank: Bank, order: Order, transactionId: string): void {
  const [payee, money] = [order.recipient.maskedName, moneyOf(order)];
  notify(bank, order.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Transfer not made', zh: '未能完成轉賬' },
    body: {
      en: `Your transfer of ${money} to ${payee} didn’t go through. The money is in your account.`,
      zh: `向 ${payee} 轉賬 ${money} 未能完成，款項仍在你的戶口。`,
    },
    data: { transactionId },
  });
}
