import { currentCustomer } from '../customer/customer.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import { executeOnce } from '../frame/executeOnce.ts';
import { requireStepUp, tellOfDeed } from '../identity/stepUp.ts';
import { activateCard, isActivationCodeOf, setPin } from './activation.ts';
import {
  type Card,
  isBlocked,
  latestCardOf,
  lockCards,
  mainCardOf,
  ownCard,
  UNLOCK_DEED,
  unlockCards,
} from './cards.ts';
import { namesOnCard } from './nameOnCard.ts';
import { encryptCvvV2, encryptSecret, pinKeyDer, publicKeyPem, readPin, readPinBlock } from './processor.ts';
import { refusal } from './refusal.ts';
import { canSwitchLinkedAccount, switchAccountLinkage } from './spendingAccount.ts';
import { canSupplementaryCardsPay, withUnlocked } from './supplementary/cardholders.ts';
import { answerWalletVerification, pendingDevicesOf } from './walletDevices.ts';
import { issueWalletPayload, referencesOf, tokenStatusOf, userAddressOf } from './walletTokens.ts';

const cardOf = (context: Context, cardId: string) => ownCard(context.bank, currentCustomer(context).id, cardId);

/** A repeat of the request whose answer was lost needs no second step-up. */
function changePin(context: Context, cardId: string, input: unknown, read: (card: Card) => string): boolean {
  const card = cardOf(context, cardId);
  const { bank, requestId } = context;
  const change = () => ({ isSet: setNewPin(context, card, input, read) });
  return requestId
    ? executeOnce(bank, { customerId: card.customerId, operation: 'changePin', requestId }, change).isSet
    : change().isSet;
}

function setNewPin(context: Context, card: Card, input: unknown, read: (card: Card) => string): boolean {
  if (card.isRetired) throw refusal('CardRetired');
  if (card.activatedAt) {
    requireStepUp(context, {
      userAction: 'UpdateCardPin',
      input: [card.id, input],
      summary: { en: 'Change your card’s PIN', zh: '更改卡密碼' },
    });
  }
  setPin(card, read(card));
  return true;
}

export const resolvers: Resolvers = {
  Customer: { mainCard: ({ id }, _, { bank }) => mainCardOf(bank, id), namesOnCard },
  Card: {
    googlePayUserAddress: (card, _, context) => userAddressOf(card, currentCustomer(context)),
    isBlocked: (card, _, { bank }) => isBlocked(bank, card),
    canUnblock: ({ isRetired }) => !isRetired,
    cardLink: ({ linkedAccountType }) => ({ linkedAccountType }),
    pendingApprovalDeviceItem: pendingDevicesOf,
    kivedPan({ secrets }, { encryptedPassword }) {
      const { encrypted, iv } = encryptSecret(secrets.pan, encryptedPassword);
      return { encryptedPan: encrypted, iv };
    },
    cvv({ secrets }, { encryptedPassword }) {
      const { encrypted, iv } = encryptSecret(secrets.cvv, encryptedPassword);
      return { encryptedCvv: encrypted, iv };
    },
    cvv2: (card, { encryptedPassword, iv }) => encryptCvvV2(card, encryptedPassword, iv),
  },
  Query: {
    latestCard: (_, __, context) => latestCardOf(context.bank, currentCustomer(context).id),
    card: (_, { cardId }, context) => cardOf(context, cardId),
    cardProcessorPublicKey: () => publicKeyPem('processor'),
    cardProcessorPublicKeyCvv(_, { cardId }, context) {
      cardOf(context, cardId);
      return publicKeyPem('cvv');
    },
    cardProcessorPublicKeyPin(_, { cardId }, context) {
      cardOf(context, cardId);
      return pinKeyDer();
    },
    verifyActivationCode(_, { input }, context) {
      const card = cardOf(context, input.cardId);
      if (card.isRetired) throw refusal('CardRetired');
      return isActivationCodeOf(card, input.activationCode);
    },
    applePayTokens: (_, { cardToken }, context) =>
      referencesOf(context, cardToken, 'apple').map((tokenPanUniqueReference) => ({ tokenPanUniqueReference })),
    googlePayTokens: (_, { cardToken }, context) =>
      referencesOf(context, cardToken, 'google').map((tokenUniqueReference) => ({ tokenUniqueReference })),
    getOPC: (_, { cardId }, context) => issueWalletPayload(context.bank, cardOf(context, cardId)),
    mdesTokensStatus: (_, { cardId }, context) => ({ status: tokenStatusOf(cardOf(context, cardId)) }),
    canSwitchLinkedAccount: (_, __, context) => canSwitchLinkedAccount(context.bank, currentCustomer(context).id),
    cardFallback(_, __, context) {
      const { id } = currentCustomer(context);
      const isEnabled = context.bank.state.cardFallbacks[id];
      return isEnabled === undefined ? null : { id, isEnabled };
    },
  },
  Mutation: {
    activateCardV2(_, { input }, context) {
      const { bank } = context;
      const card = cardOf(context, input.cardId);
      const wasActive = card.activatedAt !== null;
      const couldPay = canSupplementaryCardsPay(bank, card.customerId);
      activateCard(bank, card, input.activationCode);
      // Whoever lives with the customer may have opened the letter, and chooses the PIN on their open phone.
      if (!wasActive) {
        const { last4 } = card;
        const deed = { en: `Activate your card ending ${last4}`, zh: `啟動尾號 ${last4} 的卡` };
        tellOfDeed(bank, currentCustomer(context), withUnlocked(bank, card.customerId, couldPay, deed));
      }
      return card;
    },
    updateSecurePin: (_, { cardId, input }, context) => changePin(context, cardId, input, () => readPin(input)),
    updateSecurePinV2: (_, { cardId, encryptedPIN }, context) =>
      changePin(context, cardId, encryptedPIN, (card) => readPinBlock(card, encryptedPIN)),
    blockCard: (_, { cardId }, context) => ({
      blockId: lockCards(context.bank, cardOf(context, cardId).customerId),
    }),
    unblockCard(_, { cardId }, context) {
      const { bank } = context;
      const { customerId, isRetired } = cardOf(context, cardId);
      if (isRetired) throw refusal('CardRetired');
      const wasLocked = customerId in bank.state.cardLocks;
      unlockCards(bank, customerId);
      if (wasLocked) tellOfDeed(bank, currentCustomer(context), UNLOCK_DEED);
      return { status: 'UNBLOCKED' };
    },
    switchAccountLinkage: (_, { input }, context) =>
      switchAccountLinkage(context.bank, currentCustomer(context).id, input.targetAccountType),
    setCardFallback(_, { isEnabled }, context) {
      const { id } = currentCustomer(context);
      context.bank.state.cardFallbacks[id] = isEnabled;
      return { id, isEnabled };
    },
    answerWalletVerification: (_, { input }, context) =>
      answerWalletVerification(context.bank, currentCustomer(context), input),
  },
};
