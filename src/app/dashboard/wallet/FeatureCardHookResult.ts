import type { FeatureCardsQuery } from './featureCards.generated';

/** What a card's hook is given; nothing until the bank has answered. */
export type FeatureCardData = FeatureCardsQuery;

export type FeatureCardHookResult<DetailProps, TaglineProps> = {
  /** Whether the card is in the wallet. */
  show: boolean;
  detailProps: DetailProps;
  taglineProps: TaglineProps;
  onPress: () => void;
};
