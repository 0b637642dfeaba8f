import { CAST, CAST_NAMES, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { DAY, later } from '../frame/time.ts';
import { setPin } from './activation.ts';
import { type CardOrder, issueCard } from './cards.ts';
import { requestProvisioning } from './walletDevices.ts';

/** On the letter of every card of the cast and of the scenarios. */
export const ACTIVATION_CODE = '2468135792468';
const CAST_PIN = '258036';

const ORDERS: Partial<Record<CastName, CardOrder>> = {
  ada: { linkedAccountType: 'CREDIT' },
  ben: { encryptionVersion: 'V1', activatedAt: null, digitalActivationStatus: 'PENDING', maxDeliveryDays: 2 },
  carmen: { productRef: 'METAL_CARD_V2', linkedAccountType: 'CREDIT' },
  daniel: { linkedAccountType: 'CREDIT' },
};

export function seedCards(bank: Bank): void {
  bank.state.cards = [];
  bank.state.cardLocks = {};
  bank.state.cardFallbacks = {};
  for (const [position, name] of CAST_NAMES.entries()) {
    const customer = bank.state.customers[CAST[name].id];
    if (!customer?.onboardedAt) continue;
    const card = issueCard(bank, customer, {
      id: `card-${name}`,
      last4: String(4801 + position),
      activationCode: ACTIVATION_CODE,
      createdAt: customer.onboardedAt,
      activatedAt: later(customer.onboardedAt, 7 * DAY),
      digitalActivationStatus: 'COMPLETED',
      ...ORDERS[name],
    });
    if (card.activatedAt) setPin(card, CAST_PIN);
  }
  requestProvisioning(bank, CAST.grace.id, 'Grace’s watch');
}
