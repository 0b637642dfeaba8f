import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { usePurchaseCost } from '../../common/rules/usePurchaseCost';
import { useBuyingPower } from './balances';
import { DEFAULT_DENOMINATION } from './constants';
import { useOutOfRangeInsightMessage } from './useOutOfRangeInsightMessage';
import type { PurchaseForm } from './usePurchaseForm';
import { useSipRecurringRuleData } from './useSipRecurringRuleData';
import type { TradingRules } from './useVirtualAssetMarket';

/** What keeps a purchase back: its size, the cash, or another plan for the same asset. */
export function usePurchaseRules(form: PurchaseForm, rules: TradingRules) {
  const { asset, order, amount, picker, isPlan, isRecurring, editedPlan } = form;
  const { mode, size } = order;
  const { existingRule, sipMinAmount, sipMaxAmount, isLoading } = useSipRecurringRuleData({
    symbol: asset.ric,
    isSipEnabled: isPlan,
  });
  const otherPlan = isRecurring && !editedPlan ? existingRule : undefined;

  const isPlanOutOfRange = isPlan && amount > 0 && (amount < sipMinAmount || amount > sipMaxAmount);
  const planRangeError = isPlanOutOfRange ? { minOrderAmount: sipMinAmount, maxOrderAmount: sipMaxAmount } : undefined;
  const fiatRangeError = isPlan ? planRangeError : size.fiatRangeError;
  const vaRangeError = isPlan ? undefined : size.vaRangeError;
  const rangeMessage = useOutOfRangeInsightMessage({
    isFiatOutOfRange: fiatRangeError !== undefined,
    fiatDenomination: DEFAULT_DENOMINATION,
    isVaOutOfRange: vaRangeError !== undefined,
    asset: asset.baseAsset,
    inputMode: mode.inputMode,
    fiatRangeError,
    vaRangeError,
  });

  const { buyingPower, buyingPowerFormatted, ...cash } = useBuyingPower();
  // A plan is paid on its days, so today's cash does not limit it. Cash that is unknown is not too low: the bank checks.
  const isLimitedByCash = !isPlan && !cash.isLoading && !cash.hasError;
  const settledAmount = useDebouncedValue(amount);
  const cost = usePurchaseCost({
    amount: settledAmount,
    allocations: [{ ric: asset.ric, percentage: 100 }],
    isOnScreen: isLimitedByCash && settledAmount <= buyingPower,
  });
  const isCostTooHigh = settledAmount === amount && cost.total !== undefined && cost.total > buyingPower;
  const isCashTooLow = isLimitedByCash && (amount > buyingPower || isCostTooHigh);

  const isUnchanged = amount === editedPlan?.amount && picker.days.join() === editedPlan.daysOfMonth.join();
  const isComplete = isPlan
    ? amount > 0 && !isLoading && !otherPlan && !isUnchanged
    : Boolean(order.price && size.vaAmount) && !(order.isLimit && order.selector.hasExceedRange);

  return {
    /** The plan for this asset that stands in the way of another one. */
    otherPlan,
    minimumAmount: isPlan ? sipMinAmount : rules.minOrderValue,
    buyingPowerFormatted,
    isCashTooLow,
    rangeMessage,
    isAllowed: isComplete && !isCashTooLow && !fiatRangeError && !vaRangeError,
  };
}
