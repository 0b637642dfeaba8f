import type { PullToRefreshQuery } from '#/core/graphql/usePullToRefresh';
import type { ShortfallAccounts } from '../shortfall/useAmountShortfallInsight';
import type { SpreadTables } from '../steps/orderSteps';
import type { OrderTypeOptions } from './orderTypeOptions';
import type { ReviewPayload } from './ReviewPayload';
import type { StockOrderMarket } from './useStockOrderMethodInput';

/** What every order screen is given. */
export type OrderFormProps = StockOrderMarket & {
  orderTypeOptions: OrderTypeOptions;
  spreadTables?: SpreadTables;
  tmAccountId?: string;
  accounts?: ShortfallAccounts;
  buyingPower?: number;
  stockSellingPower?: number;
  isPreviewing: boolean;
  onRefresh: () => void;
  /** The price, and what there is to buy with or to sell. */
  onPullToRefresh: readonly PullToRefreshQuery[];
  onPressReview: (payload: ReviewPayload) => Promise<void>;
};
