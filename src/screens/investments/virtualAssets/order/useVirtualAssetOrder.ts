import { useState } from 'react';
import { OrderDirection, OrderType } from '#/domain/investments/orders/orders';
import type { InvestmentOrderPreviewFragment } from '#/domain/investments/orders/orders.generated';
import type { DigitalAsset } from '#/domain/investments/virtualAssets/useDigitalAssets';
import type { EnteredSize } from '../confirmation/SubmitOrderParams';
import type { SubmittedOrder } from '../confirmation/submitOrder';
import { useConfirmOrderDetails, useOneTimeOrderDetails } from '../confirmation/useConfirmOrderDetails';
import { useCreateUnconfirmedVAOrder } from '../confirmation/useCreateUnconfirmedVAOrder';
import { useAssetNameTranslation } from '../data/useAssetNameTranslation';
import { DEFAULT_DENOMINATION } from './constants';
import { useInputModeData } from './useInputModeData';
import { useOrderSize } from './useOrderSize';
import { useOrderTypeSelector } from './useOrderTypeSelector';
import type { TradingRules } from './useVirtualAssetMarket';

export type OrderFormProps = {
  asset: DigitalAsset;
  lastTradePrice: number;
  rules: TradingRules;
  refetchQuote: () => unknown;
};

type Input = OrderFormProps & {
  direction: OrderDirection;
  /** What a plan buys each time. It takes the place of a preview. */
  plan?: { isActive: boolean; frequencyLabel: string; initialAmount?: number };
};

/** What buying and selling share: size, type and preview of an order. */
export function useVirtualAssetOrder({ asset, lastTradePrice, rules, refetchQuote, direction, plan }: Input) {
  const { ric: symbol, ticker, baseAsset } = asset;
  const getAssetName = useAssetNameTranslation();
  // The preview that is on the sheet: none but this one is confirmed.
  const [previewed, setPreviewed] = useState<{ order: InvestmentOrderPreviewFragment; entered: EnteredSize }>();

  const mode = useInputModeData(baseAsset);
  const selector = useOrderTypeSelector({
    availableOrderTypes: rules.availableOrderTypes,
    isOptionsLoading: false,
    lastTradePrice,
  });
  const isLimit = !plan?.isActive && selector.selectedOrderType === OrderType.Limit;
  const price = isLimit ? selector.limitPrice : lastTradePrice;
  const size = useOrderSize({
    inputMode: mode.inputMode,
    price,
    maxOrderAmount: isLimit ? rules.maxOrderValueLimitOrder : rules.maxOrderValueMarketOrder,
    // What is held can be sold, however little it is worth.
    rules: direction === OrderDirection.Sell ? { ...rules, minOrderValue: 0 } : rules,
    initialFiatAmount: plan?.initialAmount,
  });

  const getOrderDetails = useOneTimeOrderDetails({
    asset: baseAsset,
    assetName: getAssetName(baseAsset),
    vaAmountDecimalPlaces: size.vaDecimalPlaces,
    inputMode: mode.inputMode,
  });
  const entered = { inputMode: mode.inputMode, size: size.entered };

  const { createUnconfirmedVAOrder, isLoading } = useCreateUnconfirmedVAOrder({
    ticker,
    tradingCurrency: DEFAULT_DENOMINATION,
    symbol,
    orderDirection: direction,
  });
  const details = useConfirmOrderDetails({
    isRecurringOrder: plan?.isActive ?? false,
    direction,
    asset: baseAsset,
    assetName: getAssetName(baseAsset),
    oneTimeOrderDetails: {
      unconfirmedOrder: previewed?.order,
      vaAmountDecimalPlaces: size.vaDecimalPlaces,
      inputMode: previewed?.entered.inputMode,
    },
    recurringOrderDetails: {
      orderAmount: size.fiatAmount,
      currency: DEFAULT_DENOMINATION,
      frequencyLabel: plan?.frequencyLabel,
    },
  });

  return {
    mode,
    selector,
    isLimit,
    price,
    size,
    details,
    previewed: previewed?.order,
    entered: !plan?.isActive && previewed ? previewed.entered : entered,
    isPreviewing: isLoading,
    /** After a refusal, since the next review turns the entered money into units at the price on the screen. */
    refetchQuote,
    /** The rows of the order that the bank has. */
    getSubmittedRows: ({ keyValueItems, booked }: SubmittedOrder) =>
      booked ? getOrderDetails(booked).keyValueItems : keyValueItems,
    /** Whether there is a preview to confirm. Rejects with the bank's refusal. */
    async preview(): Promise<boolean> {
      const order = await createUnconfirmedVAOrder({
        orderType: selector.selectedOrderType,
        price,
        vaAmount: size.vaAmount,
      });
      if (!order) return false;
      setPreviewed({ order, entered });
      void refetchQuote();
      return true;
    },
  };
}
