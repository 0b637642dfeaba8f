import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { sendMessage } from '../frame/inbox.ts';
import { DAY, later } from '../frame/time.ts';
import { type Card, type CardOrder, issueCard } from './cards.ts';
import { notifyCardArrived } from './notifications.ts';

/** Making and posting a card, with a weekend in between. */
const TIME_TO_ARRIVE = 8 * DAY;

/** Issues a card and sends it off. Its letter is in the practice inbox at once, so that nobody has to wait for it. */
export function postCard(bank: Bank, customer: Customer, order: CardOrder): Card {
  const card = issueCard(bank, customer, order);
  const code = card.secrets.activationCode;
  card.activationReminderAt = card.estimatedRenewalCardDeliveryEndDate ?? later(card.createdAt, TIME_TO_ARRIVE);
  sendMessage(bank, {
    channel: 'letter',
    to: `${customer.firstName} ${customer.lastName}`,
    customerId: customer.id,
    text: `Activate card ${card.last4} with ${code}.`,
    code,
  });
  return card;
}

export function* dueActivationReminders(bank: Bank): Iterable<DueWork> {
  for (const card of bank.state.cards) {
    if (!card.activationReminderAt) continue;
    yield {
      at: card.activationReminderAt,
      run() {
        card.activationReminderAt = undefined;
        if (!card.activatedAt && !card.isRetired) notifyCardArrived(bank, card);
      },
    };
  }
}
