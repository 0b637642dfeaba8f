/*
 * Warns customers in both languages when somebody else verifies a phone number or e-mail address
 * that they have too, and tells them when payments to their address come back. The functions share
 * one notification type and put the message in the app first. The two warnings then go out again
 * over the other contact, by e-mail for a lost number and by text message for a shared address,
 * unless that contact is missing or marked as bad. The contact is read from the customer passed
 * in, so the call must come while it is still on that record.
 */
import { HOTLINE } from '../content/texts.ts';
import type { Bank } from '../frame/bank.ts';
import { sendMessage } from '../frame/inbox.ts';
import { notify } from '../notifications/notify.ts';
import { addressedTo, type Customer, formatPhoneNumber, wordWarning } from './customer.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    /**
     * The type carries no data of its own, which is why the calls below pass an empty object.
     */
    CONTACT_CHANGED_HANDS: Record<string, never>;
  }
}

/**
 * The English begins with a space because it is put straight after a full stop; the Chinese needs
 * none.
 */
const REGISTRATION_ENDED = {
  en: ' Your FPS registration there has ended.',
  zh: '你以此登記的轉數快亦已失效。',
};

/** Whoever loses a phone number hears of it in the app and by e-mail at once: it may have been taken from them. */
export function tellOfLostNumber(bank: Bank, customer: Customer, wasRegistered: boolean): void {
  // Once the number has been cleared there is nothing to name, and neither message goes out.
  if (!customer.phoneNumber) return;
  const number = formatPhoneNumber(customer.phoneNumber);
  const body = {
    en: `Someone else has verified ${number}, so your codes no longer go there.${wasRegistered ? REGISTRATION_ENDED.en : ''} If it’s still yours, verify it again at your next login. If you didn’t expect this, call us at once on ${HOTLINE}.`,
    zh: `其他人已驗證 ${number}，你的驗證碼不會再發送到這個號碼。${wasRegistered ? REGISTRATION_ENDED.zh : ''}如號碼仍屬於你，請於下次登入時重新驗證。如有懷疑，請立即致電 ${HOTLINE}。`,
  };
  const title = { en: 'Your mobile number has changed hands', zh: '你的手機號碼已由其他人使用' };
  notify(bank, customer.id, 'CONTACT_CHANGED_HANDS', { title, body, data: {} });
  // The app has been told by now, so a customer without a usable e-mail address still gets the
  // notification.
  if (!customer.emailVerified || customer.emailInvalid) return;
  const text = addressedTo(bank, customer, wordWarning(bank, customer, body));
  sendMessage(bank, { customerId: customer.id, channel: 'email', to: customer.email, text });
}

/**
 * Both still get their messages there, so only payments change. Whoever reads the address could delete an e-mail about
 * that, so it goes to the phone.
 */
export function tellOfSharedEmail(bank: Bank, customer: Customer, wasRegistered: boolean): void {
  const body = {
    en: `Someone else has verified ${customer.email} too, and is paid there from now on.${wasRegistered ? REGISTRATION_ENDED.en : ''} You still get our messages. To be paid there yourself, verify it again under “Personal details”. If you didn’t expect this, call us at once on ${HOTLINE}.`,
    zh: `其他人亦已驗證 ${customer.email}，轉賬至此電郵的款項將由對方收取。${wasRegistered ? REGISTRATION_ENDED.zh : ''}你仍會收到我們的電郵。如要改由你收款，請於「個人資料」重新驗證。如有懷疑，請立即致電 ${HOTLINE}。`,
  };
  const title = { en: 'Payments to your email go to someone else', zh: '轉賬至你電郵的款項將由其他人收取' };
  notify(bank, customer.id, 'CONTACT_CHANGED_HANDS', { title, body, data: {} });
  if (!customer.phoneNumber || customer.phoneNumberInvalid) return;
  const text = wordWarning(bank, customer, body);
  sendMessage(bank, { customerId: customer.id, channel: 'sms', to: formatPhoneNumber(customer.phoneNumber), text });
}

/**
 * This goes to the app alone. It isn’t told whether the address was registered, hence the “if” in
 * the wording.
 */
export function tellOfRegainedEmail(bank: Bank, customer: Customer): void {
  notify(bank, customer.id, 'CONTACT_CHANGED_HANDS', {
    title: { en: 'Payments to your email come to you again', zh: '轉賬至你電郵的款項再次由你收取' },
    body: {
      en: `Nobody else is paid at ${customer.email} any more. If it was registered for FPS, please register it again.`,
      zh: `再沒有其他人收取轉賬至 ${customer.email} 的款項。如你曾以此電郵登記轉數快，請重新登記。`,
    },
    data: {},
  });
}
