import type { InvestmentCurrency } from '#/core/graphql/schema.generated';
import type { TechnicalSummary } from '../signals/TradingSignalSimplified';

/** What a row shows of a stock. Samples in explanations give their figures as texts. */
export type StockQuoteFields = {
  ric?: string | null;
  ticker?: string | null;
  stockNameEn?: string | null;
  stockNameZhHk?: string | null;
  currency?: InvestmentCurrency | null;
  isRightsIssue?: boolean;
  price?: number | string | null;
  netChange?: number | string | null;
  percentageChange?: number | string | null;
  technicalSummary?: TechnicalSummary | null;
};
