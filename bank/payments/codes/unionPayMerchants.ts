import type { Wording } from '../../content/DomainContent.ts';

interface UnionPayMerchant {
  readonly id: string;
  readonly name: string;
  readonly otherName: string;
  /** As a code writes it. */
  readonly categoryCode: string;
  readonly category: Wording;
}

/** Those that UnionPay answers for. Anybody can write a code, so its own words about the merchant count for nothing. */
export const UNION_PAY_MERCHANTS = {
  restaurant: {
    id: '344581200000017',
    name: 'Jade Garden Kitchen',
    otherName: '翠園小廚',
    categoryCode: '5812',
    category: { en: 'Restaurants', zh: '餐廳' },
  },
  bookshop: {
    id: '156594200000042',
    name: 'Nanshan Books',
    otherName: '南山書店',
    categoryCode: '5942',
    category: { en: 'Books', zh: '書店' },
  },
} as const satisfies Record<string, UnionPayMerchant>;

export const findUnionPayMerchant = (merchantId: string | undefined): UnionPayMerchant | undefined =>
  Object.values(UNION_PAY_MERCHANTS).find(({ id }) => id === merchantId);
