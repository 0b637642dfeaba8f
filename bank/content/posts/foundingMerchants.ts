import type { Wording } from '../DomainContent.ts';

interface FoundingMerchant {
  readonly id: string;
  readonly title: Wording;
  readonly category: 'Connectivity' | 'Convenience' | 'Dining' | 'Entertainment' | 'Lifestyle' | 'Travel';
  readonly logo: `/${string}`;
  /** The tiers of the reward programme for which the merchant gives more. */
  readonly tiers?: readonly string[];
}

const merchant = (
  id: string,
  category: FoundingMerchant['category'],
  mark: string,
  en: string,
  zh: string,
  tier = 'Limited',
): FoundingMerchant => ({ id, category, title: { en, zh }, logo: `/pictures/${mark}.png?w=240`, tiers: [tier] });

export const FOUNDING_MERCHANTS: readonly FoundingMerchant[] = [
  merchant('pier-seven', 'Dining', 'hot-beverage', 'Pier Seven Coffee', '七號碼頭咖啡'),
  merchant('golden-dumpling', 'Dining', 'dumpling', 'Golden Dumpling House', '金餃軒'),
  merchant('noodle-lane', 'Dining', 'steaming-bowl', 'Noodle Lane', '麵里'),
  merchant('lantern-cinema', 'Entertainment', 'popcorn', 'Lantern Cinema', '燈籠戲院'),
  merchant('starling-music', 'Entertainment', 'headphone', 'Starling Music', '椋鳥音樂'),
  merchant('harbour-fresh', 'Convenience', 'leafy-green', 'Harbour Fresh Market', '海港鮮活市場', 'Unlimited'),
  merchant('little-orchard', 'Convenience', 'red-apple', 'Little Orchard', '小果園', 'Unlimited'),
];
