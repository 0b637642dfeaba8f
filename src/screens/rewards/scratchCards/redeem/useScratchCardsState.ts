/*
 * Drives the scratch-card stack from shuffling to a scratched card and on to the next. A press
 * marks the card as scratched first, then waits for the redemption, and a refusal undoes each of
 * those steps. Refs guard against double presses, while React state holds what is drawn.
 */
import { useRef, useState } from 'react';
import { type StackCard, useScratchCardsListForStack } from './useScratchCardsListForStack';
import { useSwipableCardStack } from './useSwipableCardStack';

export type StackState = 'shuffling' | 'ready' | 'redeeming' | 'scratching' | 'scratched';

type Options = Parameters<typeof useScratchCardsListForStack>[0] & { onRedeem?: (card: StackCard) => Promise<unknown> };

export function useScratchCardsState({ onRedeem, ...cards }: Options) {
  const { cardsInStack, onCardScratch, onCardScratchError } = useScratchCardsListForStack(cards);
  const [stackState, setStackState] = useState<StackState>('shuffling');
  const [scratchedCard, setScratchedCard] = useState<StackCard>();
  // Two taps can come before anything is drawn anew.
  const taken = useRef(new Set<string>());
  const isRedeeming = useRef(false);

  const stack = useSwipableCardStack({
    cards: cardsInStack,
    // The next card starts its own round, beginning with the shuffle.
    onSwipe() {
      setStackState('shuffling');
      setScratchedCard(undefined);
    },
  });

  /** Rejects with what the bank said. The card is then back in its place. */
  async function handlePress(card: StackCard): Promise<void> {
    // One redemption at a time, and one per card unless it was refused. The refs change at once,
    // whereas state would still be old for a second tap in the same render.
    if (isRedeeming.current || taken.current.has(card.id)) return;
    isRedeeming.current = true;
    taken.current.add(card.id);
    // Keeps the card in the stack even if the bank's list is read again without it during the
    // wait.
    onCardScratch(card);
    setStackState('redeeming');
    try {
      await onRedeem?.(card);
    } catch (error) {
      isRedeeming.current = false;
      // Without this the card could not be tried again.
      taken.current.delete(card.id);
      setStackState('ready');
      onCardScratchError();
      throw error;
    }
    isRedeeming.current = false;
    setStackState('scratching');
    setScratchedCard(card);
    setStackState('scratched');
  }

  return {
    ...stack,
    stackState,
    scratchedCard,
    isStackDisabled: stack.cardsLeft === 1 || stackState === 'ready' || stackState === 'scratching',
    handlePress,
    /** The customer may have been quicker than the stack. */
    handleStackReady: () => setStackState((state) => (state === 'shuffling' ? 'ready' : state)),
  };
}
