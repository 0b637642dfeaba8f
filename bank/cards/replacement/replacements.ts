import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts, canAfford } from '../../activities/ledger.ts';
import { customerFlags } from '../../base/flags.ts';
import type { Customer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { ReplaceCardInput } from '../../frame/schema.generated.ts';
import { dayOf } from '../../frame/time.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
import { membershipsOf } from '../../rewards/memberships.ts';
import { type Card, cardsOf, latestCardOf, liftOwnLock, mainCardOf, ownCard, retireCard } from '../cards.ts';
import { postCard } from '../delivery.ts';
import { CARD_FEES } from '../fees.ts';
import { nameOnCard } from '../nameOnCard.ts';
import { refusal } from '../refusal.ts';
import { canSupplementaryCardsPay, holdsSupplementaryCard, withUnlocked } from '../supplementary/cardholders.ts';
import { notifyCardOrdered } from './notifications.ts';
import { closeRenewal, openRenewalOf, renewalOrder } from './renewals.ts';

interface Replacement {
  readonly customerId: string;
  readonly requestId: string | null;
  readonly newCardId: string;
  readonly expiry: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    cardReplacements: Replacement[];
    /** The customers whose next replacement breaks off after the card is ordered. */
    interruptedReplacements: string[];
  }
}

const isMetal = ({ productRef }: Pick<Card, 'productRef'>) => productRef !== 'PLASTIC_CARD';

/** A plastic card that follows one which never arrived leaves the first replacement free. */
const replacesCardInUse = (card: Card, index: number, cards: readonly Card[]) =>
  card.createdByAction === 'REPLACEMENT' && !isMetal(card) && Boolean(cards[index - 1]?.activatedAt);

/**
 * What can take the place of the newest card. The first plastic replacement is free, and so is the first metal card of
 * a full KivPlus member. A card that was never activated got lost on its way, and is made again free of charge.
 */
export function optionsOf(bank: Bank, card: Card) {
  const cards = cardsOf(bank, card.customerId);
  const movesToPlastic = isMetal(card) && customerFlags(bank, card.customerId).metal_card_replacement_to_plastic_card;
  const plastic = {
    cardType: 'PLASTIC_CARD',
    fee: CARD_FEES.plastic,
    isWaived: movesToPlastic || !cards.some(replacesCardInUse) || (!card.activatedAt && !isMetal(card)),
  } as const;
  const metal = {
    cardType: 'METAL_CARD_V2',
    fee: CARD_FEES.metal,
    isWaived:
      (membershipsOf(bank, card.customerId).kivPlusPlan === 'KIV_PLUS' && !cards.some(isMetal)) ||
      (!card.activatedAt && isMetal(card)),
  } as const;
  return isMetal(card) && !movesToPlastic ? [metal, plastic] : [plastic, metal];
}

function chargeFee(bank: Bank, customerId: string, amount: string) {
  const from = mainAccountOf(bank, customerId).id;
  if (!canAfford(bank, from, 'HKD', amount)) throw refusal('FeeNotCovered');
  book(
    bank,
    { from, to: BankAccounts.fees, unit: 'HKD', amount },
    {
      __typename: 'ActivityFeeTransaction',
      customerId,
      movement: 'DEBIT',
      category: 'FeesCharges',
      activityFeeType: 'CARD_REPLACEMENT',
    },
  );
}

/** A card that its customer still has pays until the next is activated. */
function endReplaced(bank: Bank, customerId: string, earlierCards: readonly Card[], isInHand: boolean) {
  const ended = isInHand ? earlierCards.filter(({ activatedAt }) => !activatedAt) : earlierCards;
  ended.forEach(retireCard);
  // A supplementary card may have been lost with it, and is still good.
  const mayEndLock = earlierCards.every(({ isRetired }) => isRetired) && !holdsSupplementaryCard(bank, customerId);
  if (mayEndLock) liftOwnLock(bank, customerId);
}

export function replaceCard(bank: Bank, customer: Customer, input: ReplaceCardInput, requestId: string | null) {
  const reviewed = ownCard(bank, customer.id, input.cardId);
  const card = latestCardOf(bank, customer.id);
  const reason = input.reasonV2 ?? input.reason;
  const isRenewal = reason === 'CARD_RENEWAL';
  const option = card && optionsOf(bank, card).find(({ cardType }) => cardType === (input.cardType ?? cardType));
  if (!reason || !option) throw invalidInput('A replacement needs a reason and a card type that is on offer.');
  const earlierCards = cardsOf(bank, customer.id);
  const isOrderedToday = ({ createdAt, createdByAction, isRetired }: Card) =>
    !isRetired && createdByAction !== 'ONBOARDING' && dayOf(createdAt) === bank.clock.today();
  // Or another phone replaced it before midnight. The new card was not meant.
  const isReplaced = reviewed !== card && !card.isRetired;
  if (isReplaced || earlierCards.some(isOrderedToday)) throw refusal('OrderedToday');
  if (isRenewal && !openRenewalOf(bank, customer.id)) throw refusal('NoRenewalOpen');

  const fee = isRenewal || option.isWaived ? '0' : option.fee;
  if (input.reviewedFee.lt(fee)) throw refusal('FeeChanged');
  if (fee !== '0') chargeFee(bank, customer.id, fee);
  const couldPay = canSupplementaryCardsPay(bank, customer.id);
  const inUse = mainCardOf(bank, customer.id) ?? card;
  // Whoever names another reason may have lost a phone with the card in its wallet, unless they want another kind.
  const isSwapped = reason === 'OTHER' && isMetal(inUse) !== isMetal({ productRef: option.cardType });
  const isLostOnItsWay = reason === 'NOT_RECEIVED' && !card.activatedAt;
  const isInHand = reason === 'DAMAGED' || isSwapped || isLostOnItsWay;
  const { id: newCardId, expiry } = postCard(bank, customer, {
    productRef: isRenewal ? card.productRef : option.cardType,
    embossName: nameOnCard(customer),
    // A renewed card already pays online, and may be the only one.
    digitalActivationStatus: isLostOnItsWay ? card.digitalActivationStatus : 'PENDING',
    ...(isRenewal ? { ...renewalOrder(bank, customer), isRenewManually: true } : { createdByAction: 'REPLACEMENT' }),
  });
  if (!isRenewal) endReplaced(bank, customer.id, earlierCards, isInHand);
  closeRenewal(bank, customer.id);
  bank.state.cardReplacements.push({ customerId: customer.id, requestId, newCardId, expiry });
  notifyCardOrdered(bank, customer.id);
  tellOfDeed(bank, customer, withUnlocked(bank, customer.id, couldPay, { en: 'Order a new card', zh: '申請新卡' }));

  const { interruptedReplacements } = bank.state;
  if (interruptedReplacements.includes(customer.id)) {
    bank.state.interruptedReplacements = interruptedReplacements.filter((id) => id !== customer.id);
    throw refusal('CardReplacementInterruption');
  }
  return { newCardId, expiry };
}
