import { randomUUID } from 'node:crypto';
import { activitiesOf, isKind } from '../../activities/activities.ts';
import { mainCardOf } from '../../cards/cards.ts';
import { spentMessage } from '../../cards/notifications.ts';
import { CAST } from '../../customer/cast.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { DAY, HOUR, later } from '../../frame/time.ts';
import { receivedWording } from '../../payments/transfers/notifications.ts';
import type { Notification } from '../notify.ts';

type Message = Pick<Notification, 'messageCode' | 'title' | 'body' | 'data' | 'createdAt'>;

/** Of whom the centre tells from the start: how much of what happened, and how much of that is new to them. */
const CENTRES = [
  { customerId: CAST.ada.id, happened: 11, unread: 3, messagesOf: purchaseMessages },
  {
    customerId: CAST.carmen.id,
    happened: 110,
    unread: 12,
    messagesOf: (bank: Bank, customerId: string) => [
      ...purchaseMessages(bank, customerId),
      ...transferMessages(bank, customerId),
    ],
  },
];

function purchaseMessages(bank: Bank, customerId: string): Message[] {
  const card = mainCardOf(bank, customerId);
  if (!card) return [];
  return activitiesOf(bank, customerId)
    .filter(isKind('ActivityMerchantCardTransaction'))
    .filter(({ status, currencyCode }) => status === 'COMPLETED' && currencyCode === 'HKD')
    .map(({ originalId: transactionId, amount, merchant, cleansedMerchant, timestamp }) => ({
      ...spentMessage(card, { transactionId, amount, merchant: cleansedMerchant ?? merchant }),
      messageCode: 'AUTHORIZED_CARD_TRANSACTION',
      createdAt: timestamp,
    }));
}

const transferMessages = (bank: Bank, customerId: string): Message[] =>
  activitiesOf(bank, customerId)
    .filter(isKind('ActivityFpsPaymentTransaction'))
    .filter(({ status, movement }) => status === 'COMPLETED' && movement === 'CREDIT')
    .map(({ originalId: transactionId, amount, currencyCode: currency, counterPartyName, timestamp }) => ({
      ...receivedWording(counterPartyName, printedMoney(amount, currency)),
      messageCode: 'PAYMENT_TRANSACTION',
      data: { transactionId },
      createdAt: timestamp,
    }));

const announcements = (now: Date): Message[] => [
  {
    messageCode: 'ANNOUNCEMENT',
    title: { en: 'Beware of fake messages', zh: '提防詐騙短訊' },
    body: {
      en: 'We never send links by SMS, and never ask for your passcode or a verification code.',
      zh: '我們絕不會透過短訊發送連結，亦不會索取你的密碼或驗證碼。',
    },
    data: {},
    createdAt: later(now, -3 * HOUR),
  },
  {
    // Opens the daily limits.
    messageCode: 'REMAINING_TRANSACTION_LIMIT_TOO_LOW',
    title: { en: 'Travelling soon?', zh: '即將外遊？' },
    body: {
      en: 'Set your overseas cash limit before you leave, under Daily limits.',
      zh: '出發前，記得在「每日限額」設定海外提款限額。',
    },
    data: {},
    createdAt: later(now, -4 * DAY),
  },
  {
    // Opens the personal details.
    messageCode: 'CONTACT_CHANGED_HANDS',
    title: { en: 'Are your details up to date?', zh: '你的個人資料是最新的嗎？' },
    body: {
      en: 'If you have moved or changed jobs, tell us in Settings.',
      zh: '如你已搬屋或轉工，請在「設定」更新資料。',
    },
    data: {},
    createdAt: later(now, -12 * DAY),
  },
];

const newestFirst = (a: Message, b: Message) => b.createdAt.localeCompare(a.createdAt);

export function seed(bank: Bank): void {
  // What the other seeds made happen is no news.
  bank.state.notifications = [];
  for (const { customerId, happened, unread, messagesOf } of CENTRES) {
    const latest = messagesOf(bank, customerId).sort(newestFirst).slice(0, happened);
    const messages = [...latest, ...announcements(bank.clock.now())].sort(newestFirst).map((message, index) => ({
      ...message,
      customerId,
      notificationId: randomUUID(),
      isRead: index >= unread,
    }));
    bank.state.notifications.unshift(...messages.reverse());
  }
}
