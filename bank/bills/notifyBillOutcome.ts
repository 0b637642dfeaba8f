import type { Wording } from '../content/DomainContent.ts';
import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { withReason } from '../notifications/reasons.ts';
import type { BillOrder } from './billOrders.ts';
import { termsOf } from './merchants.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    BILL_PAYMENT_TRANSACTION: { paymentId: string };
  }
}

function describeOutcome(order: BillOrder, isPaid: boolean): Record<'title' | 'body', Wording> {
  const { merchantName, kivCategoryCode } = termsOf(order).merchant;
  const { en, zh } = merchantName;
  const money = printedMoney(order.amount, 'HKD');
  if (kivCategoryCode === 'GiftsDonations')
    return isPaid
      ? {
          title: { en: 'Donation made', zh: '已完成捐款' },
          body: { en: `You donated ${money} to ${en}.`, zh: `你已向${zh}捐款 ${money}。` },
        }
      : {
          title: { en: 'Donation not made', zh: '未能完成捐款' },
          body: { en: `Your donation of ${money} to ${en} didn’t go through.`, zh: `向${zh}捐款 ${money} 未能完成。` },
        };
  // Whoever pays several bills there tells them apart, and whoever sees the locked phone learns no whole number.
  const number = order.billAccount.slice(-4);
  return isPaid
    ? {
        title: { en: 'Bill paid', zh: '已完成繳費' },
        body: {
          en: `You paid ${money} to ${en}, number ending ${number}.`,
          zh: `你已向${zh}（尾號 ${number}）繳付 ${money}。`,
        },
      }
    : {
        title: { en: 'Bill not paid', zh: '未能完成繳費' },
        body: {
          en: `Your payment of ${money} to ${en}, number ending ${number}, didn’t go through. The bill is still open.`,
          zh: `向${zh}（尾號 ${number}）繳付 ${money} 未能完成，賬單仍未繳付。`,
        },
      };
}

/** For a payment that is decided while the customer may not be looking. */
export function notifyBillOutcome(
  bank: Bank,
  order: BillOrder,
  paymentId: string,
  isPaid: boolean,
  reason?: Wording,
  end?: Wording,
): void {
  const { title, body } = describeOutcome(order, isPaid);
  const wording = { title, body: withReason(body, reason, end) };
  notify(bank, order.customerId, 'BILL_PAYMENT_TRANSACTION', { ...wording, data: { paymentId } });
}
