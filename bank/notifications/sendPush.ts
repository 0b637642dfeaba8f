import { randomUUID } from 'node:crypto';
import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { sendMessage } from '../frame/inbox.ts';

interface Push {
  /** Says which handler opens it, such as TD_ACCOUNT_OPEN. */
  messageCode: string;
  text: string;
  /** That of the same message in the notification centre. */
  notificationId?: string;
  data?: Record<string, string>;
}

/** The push alone; domains call `notify`. False when the customer has pushes off, or no phone registered for them. */
export function sendPush(bank: Bank, customer: Customer, push: Push): boolean {
  const { messageCode, text, data, notificationId = randomUUID() } = push;
  if (!customer.preferences.pushEnabled || !customer.pushNotification) return false;
  sendMessage(bank, {
    channel: 'push',
    to: customer.pushNotification.token,
    customerId: customer.id,
    text,
    data: { ...data, messageCode, notificationId },
  });
  return true;
}
