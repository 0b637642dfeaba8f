import { randomUUID } from 'node:crypto';
import { countryOf, HOME_COUNTRY } from '../base/whereabouts.ts';
import { closeUp, languageOf, type Wording } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import { sendPush } from './sendPush.ts';

/** For each message code, the fields that the app's handler reads. A domain adds its own with `declare module`. */
// biome-ignore lint/suspicious/noEmptyInterface: the domains fill it.
export interface NotificationData {}

export interface Notification {
  readonly notificationId: string;
  readonly customerId: string;
  readonly messageCode: string;
  readonly title: Wording;
  readonly body: Wording;
  readonly data: Record<string, string>;
  readonly createdAt: string;
  isRead: boolean;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** The notification centres of all customers, oldest first. */
    notifications: Notification[];
  }
}

interface Message<Code extends keyof NotificationData> {
  title: Wording;
  body: Wording;
  data: NotificationData[Code] & Record<string, string>;
}

/** Writes the message into the notification centre, and pushes it under the same id if the customer takes pushes. */
export function notify<Code extends keyof NotificationData>(
  bank: Bank,
  customerId: string,
  messageCode: Code,
  { title, body, data }: Message<Code>,
): Notification {
  const message = { title: closeUp(title), body: closeUp(body), data };
  const notificationId = randomUUID();
  const createdAt = bank.clock.now().toISOString();
  const notification = { ...message, notificationId, customerId, messageCode, createdAt, isRead: false };
  bank.state.notifications.push(notification);

  const customer = bank.state.customers[customerId];
  if (customer) {
    const text = message.body[languageOf(customer.preferences.locale)];
    sendPush(bank, customer, { messageCode, notificationId, text, data: message.data });
  }
  return notification;
}

/** As `notify`, for whatever sells something: nothing reaches a customer who takes no marketing from the app. */
export function advertise<Code extends keyof NotificationData>(
  bank: Bank,
  customerId: string,
  messageCode: Code,
  message: Message<Code>,
): void {
  if (takesMarketing(bank, customerId)) notify(bank, customerId, messageCode, message);
}

/** Abroad, only whoever has asked for it may be told of products. */
export function takesMarketing(bank: Bank, customerId: string): boolean {
  const customer = bank.state.customers[customerId];
  const mayHearHere = countryOf(bank, customerId) === HOME_COUNTRY || Boolean(customer?.reverseConsentVersion);
  return mayHearHere && Boolean(customer?.preferences.marketingConsents.push);
}
