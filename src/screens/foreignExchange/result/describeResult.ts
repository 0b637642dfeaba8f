import { ActivityStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import type { FxOrderFragment } from '#/domain/fx/order/order.generated';
import type { ExchangeOrder } from '#/domain/fx/order/orderFx';

/** The bank's own figures, or those of the order while it has not named any. */
export function describeResult(
  result: FxOrderFragment | undefined,
  { input }: ExchangeOrder,
  sellAccountName: string,
  requestId?: string,
) {
  const { fromAccountId, toAccountId, sellAmount, buyAmount } = result ?? input;
  return {
    requestId,
    activityId: result?.activityId,
    orderUUID: result?.orderUUID,
    timestamp: result?.orderTimestamp,
    sellCurrency: input.sellCurrency,
    sellAccountId: fromAccountId,
    sellAccountName,
    sellAmount: Number(sellAmount),
    buyCurrency: input.buyCurrency,
    buyAccountId: toAccountId,
    buyAmount: Number(buyAmount),
    rate: result?.rate ?? Number(input.price.rate),
    feeAmount: result?.feeAmount ?? Number(input.price.feeAmount ?? 0),
    isNewForeignCurrency: input.buyCurrency !== CurrencyCode.HKD && result?.isNewDenomination === true,
    isPending: result?.status !== ActivityStatus.Completed,
  };
}

export type ExchangeResult = ReturnType<typeof describeResult>;
