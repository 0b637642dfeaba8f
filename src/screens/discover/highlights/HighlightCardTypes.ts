/** The kinds of card that a highlight may ask for; any other name gets the highlight's own. */
export const HighlightCardTypes = {
  FeaturedCard: 'featureCard',
  HighlightCard: 'highlightCard',
} as const;
