import { randomBytes, randomUUID } from 'node:crypto';
import { type Customer, currentCustomer, formatPhoneNumber } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, HttpRoute } from '../frame/domain.ts';
import type { MdesTokensStatusEnum } from '../frame/schema.generated.ts';
import { later, MINUTE } from '../frame/time.ts';
import { credentialsOf } from '../identity/credentials.ts';
import { tellOfDeed } from '../identity/stepUp.ts';
import { type Card, cardsOf, findObstacle } from './cards.ts';
import { refusal } from './refusal.ts';
import { pendingDevicesOf } from './walletDevices.ts';

const PAYLOAD_LIFETIME = 10 * MINUTE;
const WALLET_NAMES = { apple: 'Apple Pay', google: 'Google Pay' };

export function referencesOf(context: Context, cardToken: string, wallet: 'apple' | 'google'): string[] {
  const card = cardsOf(context.bank, currentCustomer(context).id).find((own) => own.cardToken === cardToken);
  if (!card) throw forbidden('card');
  return card.walletTokens.filter((token) => token.wallet === wallet).map(({ reference }) => reference);
}

export const userAddressOf = (card: Card, { phoneNumber }: Customer) => ({
  name: card.embossName,
  countryCode: 'HK',
  phoneNumber: phoneNumber && formatPhoneNumber(phoneNumber),
});

const phoneOf = (bank: Bank, { customerId }: Card) => credentialsOf(bank, customerId).device?.id;

export function issueWalletPayload(bank: Bank, card: Card): string {
  if (findObstacle(bank, card, { isOnline: false })) throw refusal('CardNotInUse');
  const text = randomBytes(32).toString('base64url');
  card.walletPayload = { text, expiresAt: later(bank.clock.now(), PAYLOAD_LIFETIME), phoneId: phoneOf(bank, card) };
  return text;
}

export function tokenStatusOf(card: Card): MdesTokensStatusEnum {
  if (pendingDevicesOf(card).length > 0) return 'IN_PROGRESS';
  return card.walletTokens.length > 0 ? 'SUCCEED' : 'NONE';
}

/** Plays the card network, to which a wallet brings the payload. */
export const tokenRoute: HttpRoute = {
  method: 'POST',
  path: '/wallets/tokens',
  async handle(request, bank) {
    const form = new URLSearchParams(await request.text());
    const card = bank.state.cards.find(({ walletPayload }) => walletPayload?.text === form.get('payload'));
    const isLate = new Date(card?.walletPayload?.expiresAt ?? 0) <= bank.clock.now();
    const hasMoved = card && card.walletPayload?.phoneId !== phoneOf(bank, card);
    if (
      !card ||
      isLate ||
      hasMoved ||
      findObstacle(bank, card, { isOnline: false }) ||
      card.last4 !== form.get('last4')
    ) {
      return new Response(null, { status: 403 });
    }

    const reference = randomUUID();
    const wallet = form.get('wallet') === 'apple' ? 'apple' : 'google';
    card.walletPayload = undefined;
    card.walletTokens.push({ wallet, reference });
    const holder = bank.state.customers[card.customerId];
    const name = WALLET_NAMES[wallet];
    if (holder) tellOfDeed(bank, holder, { en: `Add your card to ${name}`, zh: `將你的卡加入 ${name}` });
    return new Response(reference);
  },
};
