import { createHmac } from 'node:crypto';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { type Card, cardsOf, liftOwnLock, retireCard } from './cards.ts';
import { refusal } from './refusal.ts';

const RUN_OR_REPEAT = /012|123|234|345|456|567|678|789|987|876|765|654|543|432|321|210|(\d)\1{3}/;

const digestOf = (card: Card, pin: string) => createHmac('sha256', card.secrets.pan).update(pin).digest('hex');

export const isPinOf = (card: Card, pin: string) => card.secrets.pinDigest === digestOf(card, pin);

export function setPin(card: Card, pin: string): void {
  if (RUN_OR_REPEAT.test(pin)) throw refusal('WeakPin');
  card.secrets.pinDigest = digestOf(card, pin);
}

export const isActivationCodeOf = (card: Card, code: string) => card.secrets.activationCode === code;

export function activateCard(bank: Bank, card: Card, code: string): Card {
  if (card.isRetired) throw refusal('CardRetired');
  if (!isActivationCodeOf(card, code)) throw refusal('WrongActivationCode');
  if (!card.secrets.pinDigest) throw invalidInput('The card has no PIN yet.');

  if (!card.activatedAt) {
    card.activatedAt = bank.clock.now().toISOString();
    // It was set for the card that ends here.
    liftOwnLock(bank, card.customerId);
  }
  card.digitalActivationStatus = 'COMPLETED';
  const cards = cardsOf(bank, card.customerId);
  for (const older of cards.slice(0, cards.indexOf(card))) retireCard(older);
  return card;
}
