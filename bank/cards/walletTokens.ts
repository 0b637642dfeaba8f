import { randomBytes, randomUUID } from 'node:crypto';
import { type Customer, currentCustomer, formatPhoneNumber } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, HttpRoute } from '../frame/domain.ts';
import type { MdesTokensStatusEnum } from '../frame/schema.generated.ts';
import { type Card, cardsOf, findObstacle } from './cards.ts';
import { refusal } from './refusal.ts';
import { pendingDevicesOf } from './walletDevices.ts';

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

export function issueWalletPayload(bank: Bank, card: Card): string {
  if (findObstacle(bank, card, { isOnline: false })) throw refusal('CardNotInUse');
  card.walletPayload = randomBytes(32).toString('base64url');
  return card.walletPayload;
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
    const card = bank.state.cards.find(({ walletPayload }) => walletPayload === form.get('payload'));
    if (!card || findObstacle(bank, card, { isOnline: false }) || card.last4 !== form.get('last4')) {
      return new Response(null, { status: 403 });
    }

    const reference = randomUUID();
    card.walletPayload = undefined;
    card.walletTokens.push({ wallet: form.get('wallet') === 'apple' ? 'apple' : 'google', reference });
    return new Response(reference);
  },
};
