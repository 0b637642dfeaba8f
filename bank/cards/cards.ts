import { randomInt, randomUUID } from 'node:crypto';
import type { Wording } from '../content/DomainContent.ts';
import type { Customer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type {
  CardEncryptionVersion,
  DigitalActivationStatus,
  LatestCardCreationAction,
  LinkedAccountType,
  ProductRef,
} from '../frame/schema.generated.ts';
import { addDays, addMonths, dayOf, startOfDay } from '../frame/time.ts';
import { nameOnCard } from './nameOnCard.ts';
import { refusal } from './refusal.ts';

interface WalletDevice {
  readonly id: string;
  readonly deviceName: string;
  readonly requestedAt: string;
  status: 'PENDING' | 'APPROVED' | 'REJECTED';
}

export interface Card {
  readonly id: string;
  readonly customerId: string;
  readonly cardToken: string;
  readonly productRef: ProductRef;
  readonly encryptionVersion: CardEncryptionVersion;
  readonly embossName: string;
  expiry: string;
  readonly last4: string;
  /** No field of the schema has this name, so none of it can be asked for in the clear. */
  readonly secrets: { readonly pan: string; readonly cvv: string; readonly activationCode: string; pinDigest?: string };
  readonly createdAt: string;
  readonly createdByAction: LatestCardCreationAction;
  readonly preparationDays: number;
  readonly minDeliveryDays: number;
  readonly maxDeliveryDays: number;
  isRenewManually: boolean;
  estimatedRenewalCardDeliveryEndDate: string | null;
  digitalActivationStatus: DigitalActivationStatus;
  activatedAt: string | null;
  /** When it should have arrived. Gone once that has passed. */
  activationReminderAt?: string;
  /** Replaced, reported or run out: it never pays again. */
  isRetired: boolean;
  linkedAccountType: LinkedAccountType;
  /** Another customer, who pays with it. It spends from nothing but the credit line of `customerId`. */
  readonly cardholderId?: string;
  readonly walletDevices: WalletDevice[];
  readonly walletTokens: { wallet: 'apple' | 'google'; reference: string }[];
  /**
   * The last one that was handed out, until a wallet uses it. Whoever noted it down can’t come back with it later, nor
   * once the customer has moved to another phone.
   */
  walletPayload?: { readonly text: string; readonly expiresAt: string; readonly phoneId?: string };
}

export type CardLock = 'AlertUnanswered' | 'AccountCloses';

declare module '../frame/domain.ts' {
  interface Sources {
    Card: Card;
  }
  interface Domain {
    /** Why the bank itself keeps a customer's cards locked, for as long as that holds. */
    cardLock?(bank: Bank, customerId: string): CardLock | undefined;
  }
  interface BankState {
    /** Oldest first. */
    cards: Card[];
    /** The locks that customers have set, by customer. */
    cardLocks: Record<string, string>;
    /** By customer. */
    cardFallbacks: Record<string, boolean>;
  }
}

/** The customer is told of it: whoever has found the phone may have the card or its number too. */
export const UNLOCK_DEED: Wording = { en: 'Unlock your card', zh: '解鎖你的卡' };

const ISSUER_PREFIX = '512345';
const VALID_MONTHS = 60;

const digits = (count: number) => Array.from({ length: count }, () => randomInt(10)).join('');

export const monthAndYear = (day: string) => `${day.slice(5, 7)}/${day.slice(2, 4)}`;

/** The first day of the month that a card is still good for. */
export const expiryMonthOf = ({ expiry }: Card) => `20${expiry.slice(3)}-${expiry.slice(0, 2)}-01`;

export const lastDayOf = (card: Card) => addDays(addMonths(expiryMonthOf(card), 1), -1);

function passesLuhn(number: string): boolean {
  const values = [...number].reverse().map((digit, place) => Number(digit) * (1 + (place % 2)));
  return values.reduce((total, value) => total + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

function drawNumber(last4: string): string {
  const number = ISSUER_PREFIX + digits(6) + last4;
  return passesLuhn(number) ? number : drawNumber(last4);
}

export const cardsOf = (bank: Bank, customerId: string) =>
  bank.state.cards.filter((card) => card.customerId === customerId);

export const latestCardOf = (bank: Bank, customerId: string) => cardsOf(bank, customerId).at(-1);

/** The card in use. A new one takes its place when it is activated, or when the old one has ended. */
export const mainCardOf = (bank: Bank, customerId: string) =>
  cardsOf(bank, customerId).findLast(({ activatedAt, isRetired }) => activatedAt && !isRetired) ??
  latestCardOf(bank, customerId);

/** When the customer first activated a card, if they ever have. */
export const firstActivationOf = (bank: Bank, customerId: string) =>
  cardsOf(bank, customerId).find(({ activatedAt }) => activatedAt)?.activatedAt;

export function ownCard(bank: Bank, customerId: string, cardId: string): Card {
  const card = cardsOf(bank, customerId).find(({ id }) => id === cardId);
  if (!card) throw forbidden('card');
  return card;
}

export type CardOrder = Partial<Omit<Card, 'customerId' | 'secrets'>> & { activationCode?: string };

function makeCard(bank: Bank, customer: Customer, { activationCode, ...order }: CardOrder): Card {
  const { last4 = digits(4), createdAt = bank.clock.now().toISOString() } = order;
  const inUse = mainCardOf(bank, customer.id);
  return {
    id: randomUUID(),
    customerId: customer.id,
    cardToken: digits(9),
    productRef: inUse?.productRef ?? 'PLASTIC_CARD',
    encryptionVersion: 'V2',
    embossName: inUse?.embossName ?? nameOnCard(customer),
    expiry: monthAndYear(addMonths(dayOf(createdAt), VALID_MONTHS)),
    last4,
    secrets: {
      pan: drawNumber(last4),
      cvv: digits(3),
      activationCode: activationCode ?? monthAndYear(dayOf(createdAt)).replace('/', '') + digits(9),
    },
    createdAt,
    createdByAction: inUse ? 'REPLACEMENT' : 'ONBOARDING',
    preparationDays: 1,
    minDeliveryDays: 2,
    maxDeliveryDays: 4,
    isRenewManually: false,
    estimatedRenewalCardDeliveryEndDate: null,
    digitalActivationStatus: 'PENDING',
    activatedAt: null,
    isRetired: false,
    linkedAccountType: inUse?.linkedAccountType ?? 'MAIN',
    walletDevices: [],
    walletTokens: [],
    ...order,
  };
}

/** Makes a card that is not activated yet. It takes after the card in use, unless the order says otherwise. */
export function issueCard(bank: Bank, customer: Customer, order: CardOrder = {}): Card {
  const card = makeCard(bank, customer, order);
  bank.state.cards.push(card);
  return card;
}

/** On the owner's credit line, for somebody else. It is none of the owner's own cards, and works at once. */
export const makeSupplementaryCard = (bank: Bank, owner: Customer, holder: Customer): Card =>
  makeCard(bank, owner, {
    productRef: 'PLASTIC_CARD',
    embossName: nameOnCard(holder),
    linkedAccountType: 'CREDIT',
    activatedAt: bank.clock.now().toISOString(),
    cardholderId: holder.id,
  });

const bankLockOf = (bank: Bank, customerId: string) =>
  bank.domains.map(({ cardLock }) => cardLock?.(bank, customerId)).find((lock) => lock !== undefined);

/** A lock holds for all cards of a customer, also for one that is still in the post. Safe to repeat. */
export function lockCards({ state }: Bank, customerId: string): string {
  state.cardLocks[customerId] ??= randomUUID();
  return state.cardLocks[customerId];
}

export function liftOwnLock({ state }: Bank, customerId: string): void {
  delete state.cardLocks[customerId];
}

export function unlockCards(bank: Bank, customerId: string): void {
  const lock = bankLockOf(bank, customerId);
  if (lock) throw refusal(lock);
  liftOwnLock(bank, customerId);
}

/** Whoever holds a supplementary card is the first to miss it, so their lock stops it too. */
export const isBlocked = (bank: Bank, { customerId, cardholderId = customerId, isRetired }: Card): boolean =>
  isRetired ||
  customerId in bank.state.cardLocks ||
  cardholderId in bank.state.cardLocks ||
  bankLockOf(bank, customerId) !== undefined;

/** Why a card does not pay, if so. A card that was renewed by itself pays online before it is activated. */
export function findObstacle(bank: Bank, card: Card, { isOnline }: { isOnline: boolean }) {
  if (card.isRetired) return 'ended';
  if (isBlocked(bank, card)) return 'blocked';
  const isActive = card.activatedAt || (isOnline && card.digitalActivationStatus === 'COMPLETED');
  return isActive ? undefined : 'notActivated';
}

export function retireCard(card: Card): void {
  card.isRetired = true;
}

export function* dueExpiries(bank: Bank): Iterable<DueWork> {
  for (const card of bank.state.cards) {
    if (!card.isRetired) yield { at: startOfDay(addMonths(expiryMonthOf(card), 1)), run: () => retireCard(card) };
  }
}
