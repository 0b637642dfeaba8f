export const EARNING_CATEGORIES = ['Interest', 'Cashback', 'Promotions', 'Zephyr', 'LumenPoints'] as const;
export type EarningCategory = (typeof EARNING_CATEGORIES)[number];

/** What the summary of a category is asked with. */
export const earningsOf = (category: EarningCategory) => ({
  categories: [category as string],
  includeCurrenciesAggregation: false,
});
