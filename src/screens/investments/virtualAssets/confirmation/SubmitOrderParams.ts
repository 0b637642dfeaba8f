import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { OrderDirection } from '#/domain/investments/orders/orders';
import type { InvestmentOrderPreviewFragment } from '#/domain/investments/orders/orders.generated';
import type { InputMode } from '../order/constants';

export type RecurringEditModeParams = { ruleId: string; amount: number; daysOfMonth: readonly number[] };

/** A line of the confirmation, as the page after it shows it again. */
export type ConfirmedRow = { keyTitle: string; value: string };

/** What the customer typed. Whatever follows from it moves with the price. */
export type EnteredSize = { inputMode: InputMode; size: number };

export type SubmitOrderParams = {
  isRecurringEdit: boolean;
  isRecurringOrderActive: boolean;
  symbol: string;
  asset: string;
  orderDirection: OrderDirection;
  entered: EnteredSize;
  keyValueItems: readonly ConfirmedRow[];
  fiatAmount?: number;
  currency?: CurrencyCode;
  days?: readonly number[];
  recurringEditModeParams?: RecurringEditModeParams;
  tmAccountId?: string;
  /** The preview that is confirmed. */
  unconfirmedOrderData?: InvestmentOrderPreviewFragment;
  orderId?: string;
};
