import { randomUUID } from 'node:crypto';
import type { Notice } from '../../content/DomainContent.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addDays, addMonths, firstOfMonth, later, startOfDay } from '../../frame/time.ts';
import { type CardOrder, mainCardOf, monthAndYear } from '../cards.ts';
import { postCard } from '../delivery.ts';
import { CONFIRM_ADDRESS, notifyCardOrdered } from './notifications.ts';

interface Renewal {
  readonly cardRenewalId: string;
  readonly cardId: string;
  readonly customerId: string;
  readonly cardExpiryDate: string;
  readonly addressConfirmationDeadline: string;
  confirmed: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Those whose new card has not been made yet. */
    cardRenewals: Renewal[];
  }
}

const DAYS_TO_CONFIRM = 7;
const DAYS_TO_DELIVER = 10;

export const openRenewalOf = (bank: Bank, cardId: string) =>
  bank.state.cardRenewals.find((renewal) => renewal.cardId === cardId);

export function closeRenewal(bank: Bank, cardId: string): void {
  bank.state.cardRenewals = bank.state.cardRenewals.filter((renewal) => renewal.cardId !== cardId);
}

export const renewalOrder = (bank: Bank): CardOrder => ({
  createdByAction: 'RENEWAL',
  estimatedRenewalCardDeliveryEndDate: startOfDay(addDays(bank.clock.today(), DAYS_TO_DELIVER)),
});

/** Brings the card's expiry forward to the month after next, as if its years had passed. */
export function openRenewal(bank: Bank, customerId: string): void {
  const card = mainCardOf(bank, customerId);
  if (!card || openRenewalOf(bank, card.id)) return;
  const today = bank.clock.today();
  const lastDay = addDays(addMonths(firstOfMonth(today), 3), -1);
  card.expiry = monthAndYear(lastDay);
  bank.state.cardRenewals.push({
    cardRenewalId: randomUUID(),
    cardId: card.id,
    customerId,
    cardExpiryDate: startOfDay(lastDay),
    addressConfirmationDeadline: later(startOfDay(addDays(today, DAYS_TO_CONFIRM + 1)), -1),
    confirmed: false,
  });
}

/** The new card goes to the address on file, confirmed or not. It works online at once. */
export function renewCard(bank: Bank, customerId: string): void {
  const card = mainCardOf(bank, customerId);
  const customer = bank.state.customers[customerId];
  if (!card || !customer) return;
  closeRenewal(bank, card.id);
  postCard(bank, customer, { ...renewalOrder(bank), digitalActivationStatus: 'COMPLETED' });
  notifyCardOrdered(bank, customerId);
}

export function* dueRenewals(bank: Bank): Iterable<DueWork> {
  for (const { cardId, customerId, addressConfirmationDeadline } of bank.state.cardRenewals) {
    yield {
      at: later(addressConfirmationDeadline, 1),
      run() {
        closeRenewal(bank, cardId);
        renewCard(bank, customerId);
      },
    };
  }
}

export const renewalNotices = (bank: Bank, { id }: Customer): Notice[] =>
  bank.state.cardRenewals
    .filter(({ customerId, confirmed }) => customerId === id && !confirmed)
    .map(({ cardRenewalId }) => ({
      id: cardRenewalId,
      boundedContext: 'dashboard',
      type: 'CARD_RENEW',
      title: CONFIRM_ADDRESS.title,
      content: CONFIRM_ADDRESS.body,
    }));
