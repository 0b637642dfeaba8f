import { sum } from '../../activities/ledger.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import type { RequestGroup, RequestItem } from './requestRecords.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INCOMING_PAYMENT_REQUEST: { paymentRequestItemDbId: string };
    OUTGOING_PAYMENT_REQUEST: { paymentRequestItemDbId: string };
  }
}

export function notifyAsked(bank: Bank, item: RequestItem): void {
  const [name, money] = [item.counterPartyName, printedMoney(item.amount, item.currencyCode)];
  notify(bank, item.customerId, 'INCOMING_PAYMENT_REQUEST', {
    title: { en: 'Payment request', zh: '收款要求' },
    body: { en: `${name} asks you for ${money}.`, zh: `${name} 向你要求 ${money}。` },
    data: { paymentRequestItemDbId: item.paymentRequestItemId },
  });
}

export function notifyDeclined(bank: Bank, group: RequestGroup, itemId: string): void {
  const name = group.requestees.find(({ id }) => id === itemId)?.name;
  notify(bank, group.customerId, 'OUTGOING_PAYMENT_REQUEST', {
    title: { en: 'Request declined', zh: '要求被拒絕' },
    body: { en: `${name} declined your request.`, zh: `${name} 拒絕了你的收款要求。` },
    data: { paymentRequestItemDbId: itemId },
  });
}

export function notifyAllPaid(bank: Bank, group: RequestGroup, itemId: string): void {
  const money = printedMoney(group.amount, group.currencyCode);
  notify(bank, group.customerId, 'OUTGOING_PAYMENT_REQUEST', {
    title: { en: 'Everyone has paid', zh: '所有人已付款' },
    body: { en: `You’ve received all of the ${money} that you asked for.`, zh: `你要求的 ${money} 已全數收到。` },
    data: { paymentRequestItemDbId: itemId },
  });
}

export function notifyExpired(bank: Bank, group: RequestGroup, itemId: string): void {
  const unpaid = group.requestees.filter(({ status }) => status === 'EXPIRED');
  const money = printedMoney(sum(unpaid.map(({ amount }) => amount)), group.currencyCode);
  notify(bank, group.customerId, 'OUTGOING_PAYMENT_REQUEST', {
    title: { en: 'Request expired', zh: '收款要求已過期' },
    body: {
      en: `${money} of what you asked for wasn’t paid in time. You can ask again.`,
      zh: `你要求的款項中，有 ${money} 未有如期支付。你可再次發出要求。`,
    },
    data: { paymentRequestItemDbId: itemId },
  });
}
