import type { Customer } from '../customer/customer.ts';
import { sendLetter } from '../customer/sendLetter.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { addDays, dayOf, HOUR, later, startOfDay } from '../frame/time.ts';
import { nextBusinessDay, nextTradingDay } from '../trading/market/calendar.ts';
import { type Card, type CardOrder, issueCard, lastDayOf, mainCardOf } from './cards.ts';
import { notifyCardArrived } from './notifications.ts';

/** When people are home and have emptied their letter box. */
const EVENING = 18 * HOUR;

/** Cards are made from Monday to Saturday, and delivered from Monday to Friday. */
const lastDeliveryDayOf = ({ createdAt, preparationDays, maxDeliveryDays }: Card) =>
  nextTradingDay('HK', nextBusinessDay(dayOf(createdAt), preparationDays), maxDeliveryDays);

export const isPostedAbroad = ({ mailingAddress, residentialAddress }: Customer) =>
  (mailingAddress ?? residentialAddress)?.countryCodeISO2 !== 'HK';

/** Whoever is told too early that it should have arrived orders another, which ends the one on its way. */
const DAYS_ABROAD = { minDeliveryDays: 5, maxDeliveryDays: 15 };

/** Issues a card and sends it off. Its letter is in the practice inbox at once, so that nobody has to wait for it. */
export function postCard(bank: Bank, customer: Customer, order: CardOrder): Card {
  const card = issueCard(bank, customer, { ...(isPostedAbroad(customer) && DAYS_ABROAD), ...order });
  const { last4, secrets } = card;
  const code = secrets.activationCode;
  const lastDay = card.estimatedRenewalCardDeliveryEndDate ?? startOfDay(lastDeliveryDayOf(card));
  card.activationReminderAt = later(lastDay, EVENING);
  const text = { en: `Activate card ${last4} with ${code}.`, zh: `請以 ${code} 啟動尾號 ${last4} 的卡。` };
  sendLetter(bank, customer.id, text, code);
  return card;
}

/** Before the card in use ends, for whoever still has the new one in a drawer. */
const DAYS_OF_LAST_REMINDER = 7;

function remindToActivate(bank: Bank, card: Card): void {
  card.activationReminderAt = undefined;
  if (card.activatedAt || card.isRetired) return;
  const inUse = mainCardOf(bank, card.customerId);
  const lastDay = inUse?.activatedAt ? lastDayOf(inUse) : undefined;
  notifyCardArrived(bank, card, lastDay);
  const lastReminder = lastDay && later(startOfDay(addDays(lastDay, -DAYS_OF_LAST_REMINDER)), EVENING);
  if (lastReminder && lastReminder > bank.clock.now().toISOString()) card.activationReminderAt = lastReminder;
}

export function* dueActivationReminders(bank: Bank): Iterable<DueWork> {
  for (const card of bank.state.cards) {
    if (card.activationReminderAt) yield { at: card.activationReminderAt, run: () => remindToActivate(bank, card) };
  }
}
