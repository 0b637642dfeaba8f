/*
 * Builds the rows that a customer checks before confirming a virtual-asset order. A single order
 * takes its rows from the bank's preview, with fees and total, while a plan takes them from what
 * was entered, as it has no preview. Each kind has a hook that returns a function, and
 * useConfirmOrderDetails sets up both and calls the one that applies. Fee rows come from
 * useFeeItems.
 */
import './texts';
import '#/domain/investments/orders/orderTexts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActivityInvestmentOrderStatus } from '#/core/graphql/schema.generated';
import { nameWithAddition } from '#/core/texts/nameWithAddition';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import {
  getPriceFromUnconfirmedOrder,
  getTotalCostWithFeesFromUnconfirmedOrder,
  OrderDirection,
  OrderType,
} from '#/domain/investments/orders/orders';
import type { InvestmentOrderPreviewFragment } from '#/domain/investments/orders/orders.generated';
import { DEFAULT_DENOMINATION, InputMode } from '../order/constants';
import { useFeeItems } from './useFeeItems';

type Asset = { asset: string; assetName: string };

type OneTimeOrder = {
  unconfirmedOrder?: InvestmentOrderPreviewFragment;
  /**
   * Decimals for the quantity row. It falls back to 0, so an asset that is traded in fractions
   * needs it passed in.
   */
  vaAmountDecimalPlaces?: number;
  inputMode?: InputMode;
};

type RecurringOrder = { orderAmount?: number; currency?: string; frequencyLabel?: string };

type Row = { keyTitle: string; value: string; labelTestID?: string };

type ConfirmOrderDetails = { keyValueItems: Row[] };

/**
 * Returns a function rather than the rows, so that a caller can also describe an order that it has
 * only just received, without waiting for the next render to bring it in as unconfirmedOrder.
 */
export function useOneTimeOrderDetails({
  asset,
  assetName,
  unconfirmedOrder,
  vaAmountDecimalPlaces = 0,
  inputMode = InputMode.FIAT,
}: Asset & OneTimeOrder) {
  const t = useTranslation();
  const locale = useLocale();
  const getFeeItems = useFeeItems();

  // Called without an order, or with undefined, it takes the unconfirmedOrder given to the hook.
  // If that is missing too, the list of rows is empty.
  return (order = unconfirmedOrder): ConfirmOrderDetails => {
    if (!order) return { keyValueItems: [] };
    const isBuy = order.orderDirection === OrderDirection.Buy;
    const isMarket = order.orderType === OrderType.Market;
    // The helper wants the limit as a plain number, whereas the preview holds it as money with a
    // currency, so a copy with the bare amount is passed. Where no price can be told, the row
    // shows zero.
    const price = getPriceFromUnconfirmedOrder({ ...order, priceLimit: order.priceLimit?.amount }) ?? 0;
    const quantity = {
      keyTitle: t('investments.order.confirmation.fields.quantity'),
      value: `${formatDecimal(order.sharesQuantity, vaAmountDecimalPlaces)} ${asset}`,
    };
    // The same price serves both order types and only the label differs. Its number of decimals is
    // worked out from the price itself, not from vaAmountDecimalPlaces, which is for the quantity.
    const priceRow = {
      keyTitle: t(
        isMarket ? 'investments.order.confirmation.fields.price' : 'investments.order.confirmation.fields.limitPrice',
      ),
      value: amountWithCurrency(price, DEFAULT_DENOMINATION, getNonStockPriceSupportedDecimalPlaces(price)),
    };

    // The label of the last row depends on type, status and direction. A market order that still
    // awaits confirmation takes a key that ends in its direction. Everything else is a plain cost
    // or proceeds: a limit buy gets totalCost, and a market sell past that status gets
    // totalProceeds. A new direction would need its own text under the total key.
    return {
      keyValueItems: [
        {
          keyTitle: t('investments.order.confirmation.fields.instruction'),
          value: t(isBuy ? 'investments.order.instruction.buy' : 'investments.order.instruction.sell'),
        },
        {
          keyTitle: t('investments.order.confirmation.fields.cryptoName'),
          value: nameWithAddition(locale, assetName, asset),
        },
        {
          keyTitle: t('investments.order.confirmation.fields.orderType'),
          value: t(isMarket ? 'investments.order.marketOrder' : 'investments.order.limitOrder'),
        },
        // What the customer asked for comes first, and what follows from it second.
        ...(inputMode === InputMode.ASSET ? [quantity, priceRow] : [priceRow, quantity]),
        ...getFeeItems(order),
        {
          keyTitle: t(
            isMarket && order.status === ActivityInvestmentOrderStatus.PendingConfirmation
              ? `investments.order.confirmation.fields.total.${order.orderDirection}`
              : isBuy
                ? 'investments.order.confirmation.fields.totalCost'
                : 'investments.order.confirmation.fields.totalProceeds',
          ),
          value: amountWithCurrency(getTotalCostWithFeesFromUnconfirmedOrder(order), DEFAULT_DENOMINATION),
        },
      ],
    };
  };
}

/**
 * The rows of a plan. The order type is fixed to market, and neither fees nor a total are listed.
 * Only buying has a recurring wording; another direction gets the ordinary text for selling.
 */
function useRecurringOrderDetails({
  direction,
  asset,
  assetName,
  sipOrderAmount,
  sipCurrency,
  sipFrequencyLabel,
}: Asset & { direction: OrderDirection; sipOrderAmount?: number; sipCurrency?: string; sipFrequencyLabel: string }) {
  const t = useTranslation();
  const locale = useLocale();

  return (): ConfirmOrderDetails => ({
    keyValueItems: [
      {
        keyTitle: t('investments.order.confirmation.fields.instruction'),
        value: t(
          direction === OrderDirection.Buy
            ? 'investments.order.instruction.recurringBuy'
            : 'investments.order.instruction.sell',
        ),
      },
      {
        keyTitle: t('investments.order.confirmation.fields.cryptoName'),
        value: nameWithAddition(locale, assetName, asset),
      },
      { keyTitle: t('investments.order.confirmation.fields.orderType'), value: t('investments.order.marketOrder') },
      { keyTitle: t('investments.order.confirmation.fields.frequency'), value: sipFrequencyLabel },
      {
        keyTitle: t('investments.order.confirmation.fields.amount'),
        value: amountWithCurrency(sipOrderAmount, sipCurrency),
      },
    ],
  });
}

type Input = Asset & {
  isRecurringOrder: boolean;
  direction: OrderDirection;
  oneTimeOrderDetails: OneTimeOrder;
  recurringOrderDetails: RecurringOrder;
};

export function useConfirmOrderDetails({
  isRecurringOrder,
  direction,
  asset,
  assetName,
  oneTimeOrderDetails,
  recurringOrderDetails: { orderAmount, currency, frequencyLabel = '' },
}: Input): ConfirmOrderDetails {
  // Both hooks run on every render, whichever kind of order it is, because React needs hooks to be
  // called in the same order each time. Only the function that is picked below does any work, so a
  // plan never touches the preview.
  const getOneTimeDetails = useOneTimeOrderDetails({ ...oneTimeOrderDetails, asset, assetName });
  const getRecurringDetails = useRecurringOrderDetails({
    direction,
    asset,
    assetName,
    sipOrderAmount: orderAmount,
    sipCurrency: currency,
    sipFrequencyLabel: frequencyLabel,
  });
  return isRecurringOrder ? getRecurringDetails() : getOneTimeDetails();
}
