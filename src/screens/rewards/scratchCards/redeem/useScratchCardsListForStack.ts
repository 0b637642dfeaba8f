/*
 * Builds the list of cards for the stack from those scratched here and those still open in the
 * bank's list. Scratched ones are held in local state and come first, so positions stay put when
 * the bank drops them.
 */
import { useState } from 'react';
import type { ImageType } from '#/designKit/theme/ImageType';
import type { ScratchCardRecord } from '#/domain/rewards/scratchCards/summary';
import { type CardLook, getBackgroundOf } from '../cards/cardBackgrounds';

type Card = Pick<ScratchCardRecord, 'id' | 'prizeAmount' | 'rewardType'>;
export type StackCard = Card & { backgroundImage: ImageType };

type Options = CardLook & { unscratchedCards: readonly Card[] };

/**
 * The index decides the picture, so it must be the card's place in the whole stack.
 */
export const mapCardToScratchCardOptions = ({ card, index, ...look }: CardLook & { card: Card; index: number }) => ({
  id: card.id,
  prizeAmount: card.prizeAmount,
  rewardType: card.rewardType,
  backgroundImage: getBackgroundOf(index, look),
});

/** A card keeps its place and picture once it is scratched, though the bank's list no longer has it. */
export function useScratchCardsListForStack({ unscratchedCards, ...look }: Options) {
  const [scratched, setScratched] = useState<readonly StackCard[]>([]);
  // Leaves out cards already held as scratched, or they would appear twice while the bank still
  // lists them. With a scratched, b and c get indices 1 and 2 whether or not a is still listed.
  const remaining = unscratchedCards.filter(({ id }) => !scratched.some((card) => card.id === id));

  return {
    cardsInStack: [
      ...scratched,
      ...remaining.map((card, index) =>
        mapCardToScratchCardOptions({ ...look, card, index: index + scratched.length }),
      ),
    ],
    onCardScratch: (card: StackCard) => setScratched((cards) => [...cards, card]),
    // Takes back the latest card, so only one redemption may be open at a time.
    onCardScratchError: () => setScratched((cards) => cards.slice(0, -1)),
  };
}
