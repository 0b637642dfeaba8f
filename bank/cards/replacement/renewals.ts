import { randomUUID } from 'node:crypto';
import type { Notice } from '../../content/DomainContent.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addDays, addMonths, endOfDay, firstOfMonth, HOUR, later, startOfDay } from '../../frame/time.ts';
import { tradingDayFrom } from '../../trading/market/calendar.ts';
import { type Card, type CardOrder, cardsOf, expiryMonthOf, lastDayOf, mainCardOf, monthAndYear } from '../cards.ts';
import { isPostedAbroad, postCard } from '../delivery.ts';
import { CONFIRM_ADDRESS, notifyAddressWanted, notifyCardOrdered } from './notifications.ts';

interface Renewal {
  readonly cardRenewalId: string;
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

/** A renewal opens on the first of the month, this many months before the card's last. */
const MONTHS_AHEAD = 2;
const MORNING = 10 * HOUR;

export const renewalTimeOf = (card: Card) => later(startOfDay(addMonths(expiryMonthOf(card), -MONTHS_AHEAD)), MORNING);

const DAYS_TO_CONFIRM = 7;
/** Or the next day on which there is post. */
const DAYS_TO_DELIVER = { here: 10, abroad: 25 };

export const openRenewalOf = (bank: Bank, customerId: string) =>
  bank.state.cardRenewals.find((renewal) => renewal.customerId === customerId);

export function closeRenewal(bank: Bank, customerId: string): void {
  bank.state.cardRenewals = bank.state.cardRenewals.filter((renewal) => renewal.customerId !== customerId);
}

export function renewalOrder(bank: Bank, customer: Customer): CardOrder {
  const lastDay = addDays(bank.clock.today(), DAYS_TO_DELIVER[isPostedAbroad(customer) ? 'abroad' : 'here']);
  return {
    createdByAction: 'RENEWAL',
    estimatedRenewalCardDeliveryEndDate: startOfDay(tradingDayFrom('HK', lastDay)),
  };
}

function openRenewal(bank: Bank, card: Card): void {
  bank.state.cardRenewals.push({
    cardRenewalId: randomUUID(),
    customerId: card.customerId,
    cardExpiryDate: endOfDay(lastDayOf(card)),
    addressConfirmationDeadline: endOfDay(addDays(bank.clock.today(), DAYS_TO_CONFIRM)),
    confirmed: false,
  });
}

/** Brings the card's expiry forward, as if its years had passed. */
export function bringRenewalForward(bank: Bank, customerId: string): void {
  const card = mainCardOf(bank, customerId);
  if (!card || openRenewalOf(bank, customerId)) return;
  card.expiry = monthAndYear(addMonths(firstOfMonth(bank.clock.today()), MONTHS_AHEAD));
  openRenewal(bank, card);
}

/** The new card goes to the address on file, confirmed or not. It works online at once. */
export function renewCard(bank: Bank, customerId: string): void {
  closeRenewal(bank, customerId);
  const customer = bank.state.customers[customerId];
  if (!customer) return;
  postCard(bank, customer, { ...renewalOrder(bank, customer), digitalActivationStatus: 'COMPLETED' });
  notifyCardOrdered(bank, customerId);
}

export function* dueRenewals(bank: Bank): Iterable<DueWork> {
  for (const { customerId, addressConfirmationDeadline } of bank.state.cardRenewals) {
    yield { at: later(addressConfirmationDeadline, 1), run: () => renewCard(bank, customerId) };
  }
  for (const card of bank.state.cards) {
    const { customerId } = card;
    const newest = cardsOf(bank, customerId).findLast(({ isRetired }) => !isRetired);
    if (card !== newest || openRenewalOf(bank, customerId)) continue;
    yield {
      at: renewalTimeOf(card),
      run() {
        openRenewal(bank, card);
        notifyAddressWanted(bank, customerId);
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
