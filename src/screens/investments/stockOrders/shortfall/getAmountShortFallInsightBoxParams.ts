import './texts';

/** Added to a new order's cost when money is moved for it, since the price may rise meanwhile. */
export const STOCK_TRADE_AMOUNT_SHORTFALL_BUFFER_RATE = 0.02;

type Costs = { editModeParams?: object; totalEstimatedCost?: number | null; totalDeltaCost?: number | null };

/** A changed order only needs what it does not hold yet. */
export const getAmountShortFallInsightBoxParams = ({ editModeParams, totalEstimatedCost, totalDeltaCost }: Costs) =>
  editModeParams
    ? ({
        totalEstimatedCost: totalDeltaCost,
        bufferRate: 0,
        descriptionTranslationString: 'investments.order.amountInput.transferMoneyDescription.withoutBuffer',
      } as const)
    : ({
        totalEstimatedCost,
        bufferRate: STOCK_TRADE_AMOUNT_SHORTFALL_BUFFER_RATE,
        descriptionTranslationString: 'investments.order.amountInput.transferMoneyDescription',
      } as const);
