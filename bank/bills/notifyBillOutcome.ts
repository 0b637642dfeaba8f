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

/** For a payment that is decided while the customer may not be looking. */
export function notifyBillOutcome(
  bank: Bank,
  order: BillOrder,
  paymentId: string,
  isPaid: boolean,
  reason?: Wording,
  end?: Wording,
): void {
  const { en, zh } = termsOf(order).merchant.merchantName;
  const money = printedMoney(order.amount, 'HKD');
  const wording = isPaid
    ? {
        title: { en: 'Bill paid', zh: '已完成繳費' },
        body: { en: `You paid ${money} to ${en}.`, zh: `你已向${zh}繳付 ${money}。` },
      }
    : {
        title: { en: 'Bill not paid', zh: '未能完成繳費' },
        body: withReason(
          withReason(
            {
              en: `Your payment of ${money} to ${en} didn’t go through. The bill is still open.`,
              zh: `向${zh}繳付 ${money} 未能完成，賬單仍未繳付。`,
            },
            reason,
          ),
          end,
        ),
      };
  notify(bank, order.customerId, 'BILL_PAYMENT_TRANSACTION', { ...wording, data: { paymentId } });
}
