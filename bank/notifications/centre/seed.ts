import { randomUUID } from 'node:crypto';
import { activitiesOf, isKind } from '../../activities/activities.ts';
import { mainCardOf } from '../../cards/cards.ts';
import { spentMessage } from '../../cards/notifications.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { DAY, HOUR, later } from '../../frame/time.ts';
import type { Notification } from '../notify.ts';

type Message = Pick<Notification, 'messageCode' | 'title' | 'body' | 'data' | 'createdAt'>;

const PURCHASES = 11;
const UNREAD = 3;

function purchaseMessages(bank: Bank, customerId: string): Message[] {
  const card = mainCardOf(bank, customerId);
  if (!card) return [];
  return activitiesOf(bank, customerId)
    .filter(isKind('ActivityMerchantCardTransaction'))
    .filter(({ status, currencyCode }) => status === 'COMPLETED' && currencyCode === 'HKD')
    .slice(0, PURCHASES)
    .map(({ originalId: transactionId, amount, merchant, cleansedMerchant, timestamp }) => ({
      ...spentMessage(card, { transactionId, amount, merchant: cleansedMerchant ?? merchant }),
      messageCode: 'AUTHORIZED_CARD_TRANSACTION',
      createdAt: timestamp,
    }));
}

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
    messageCode: 'ANNOUNCEMENT',
    title: { en: 'Travelling soon?', zh: '即將外遊？' },
    body: {
      en: 'Set your overseas cash limit before you leave, under Daily limits.',
      zh: '出發前，記得在「每日限額」設定海外提款限額。',
    },
    data: {},
    createdAt: later(now, -4 * DAY),
  },
  {
    messageCode: 'ANNOUNCEMENT',
    title: { en: 'Are your details up to date?', zh: '你的個人資料是最新的嗎？' },
    body: {
      en: 'If you have moved or changed jobs, tell us in Settings.',
      zh: '如你已搬屋或轉工，請在「設定」更新資料。',
    },
    data: {},
    createdAt: later(now, -12 * DAY),
  },
];

export function seed(bank: Bank): void {
  const customerId = CAST.ada.id;
  const messages = [...purchaseMessages(bank, customerId), ...announcements(bank.clock.now())]
    .sort((a, b) => a.createdAt.localeCompare(b.createdAt))
    .map((message, index, { length }) => ({
      ...message,
      customerId,
      notificationId: randomUUID(),
      isRead: index < length - UNREAD,
    }));
  bank.state.notifications.unshift(...messages);
}
