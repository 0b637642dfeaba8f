import { Decimal } from 'decimal.js';
import { ScratchCardStatus } from '#/core/graphql/schema.generated';
import type { ScratchCardsQuery } from './scratchCards.generated';

export type ScratchCardRecord = ScratchCardsQuery['scratchCards'][number];
type Card = Pick<ScratchCardRecord, 'status' | 'prizeAmount'>;

export const isNotScratched = ({ status }: Pick<Card, 'status'>) => status === ScratchCardStatus.New;
export const isScratched = ({ status }: Pick<Card, 'status'>) => status === ScratchCardStatus.Scratched;

export const getTotalRewardsAmount = (cards: readonly Card[]): number =>
  cards
    .filter(isScratched)
    .reduce((total, { prizeAmount }) => total.plus(prizeAmount ?? 0), new Decimal(0))
    .toNumber();

export const summarise = (cards: readonly Card[]) => ({
  cardsCount: {
    all: cards.length,
    unscratched: cards.filter(isNotScratched).length,
    scratched: cards.filter(isScratched).length,
  },
  totalRewardsAmount: getTotalRewardsAmount(cards),
});
