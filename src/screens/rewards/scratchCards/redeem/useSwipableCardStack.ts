/*
 * Keeps the position of the top card and hands out a window of up to three cards from there. With
 * five cards and one swipe, it shows the second to fourth and counts four left.
 */
import { useState } from 'react';

const CARDS_IN_SIGHT = 3;

type Options<Card> = { cards: readonly Card[]; onSwipe: () => void };

export function useSwipableCardStack<Card>({ cards, onSwipe }: Options<Card>) {
  const [top, setTop] = useState(0);
  return {
    /** The top one first. */
    cardsToRender: cards.slice(top, top + CARDS_IN_SIGHT),
    /** The top one included. */
    cardsLeft: cards.length - top,
    handleSwipe() {
      setTop((index) => index + 1);
      onSwipe();
    },
  };
}
