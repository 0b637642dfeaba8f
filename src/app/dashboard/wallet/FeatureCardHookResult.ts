export type FeatureCardHookResult<DetailProps, TaglineProps> = {
  /** Whether the card is in the wallet. */
  show: boolean;
  detailProps: DetailProps;
  taglineProps: TaglineProps;
  onPress: () => void;
};
