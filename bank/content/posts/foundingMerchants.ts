interface FoundingMerchant {
  readonly id: string;
  readonly title: string;
  readonly category: 'Connectivity' | 'Convenience' | 'Dining' | 'Entertainment' | 'Lifestyle' | 'Travel';
  readonly logo: `/${string}`;
  /** The tiers of the reward programme for which the merchant gives more. */
  readonly tiers?: readonly string[];
}

export const FOUNDING_MERCHANTS: readonly FoundingMerchant[] = [];
