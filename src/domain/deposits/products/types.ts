import type { CurrencyCode, TimeDepositProductTenorUnit } from '#/core/graphql/schema.generated';
import type { TimeDepositProductsQuery, TimeDepositProductsV5Query } from './products.generated';

export type Tenor = { tenor: number; tenorUnit: TimeDepositProductTenorUnit };

/** A product with the parts of its rate: base, segment bonus and new-funds bonus. */
export type TimeDepositProduct = TimeDepositProductsQuery['timeDepositProducts']['products'][number];
export type NewFundBonusRateTier = TimeDepositProduct['interestRateTiers'][number]['newFundBonusRateTiers'][number];

/** The same product as it is opened: with whole rates and its minimum. */
export type TimeDepositProductV5 = TimeDepositProductsV5Query['timeDepositProductsV5']['products'][number];

export type NewFunds = Partial<Record<CurrencyCode, { newFundsAmount: number; referenceBalanceAmount: number }>>;
