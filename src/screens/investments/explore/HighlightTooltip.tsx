/*
 * Renders at most one promotional tooltip for the hub. An ordered table ties each feature flag to
 * an entry of the hub context's common props and to the component that takes those props. The
 * first entry with its flag on and its props visible is drawn with exactly those props, so
 * visibility and dismissal stay with the context, and a later render moves on to the next entry.
 */
import { use } from 'react';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { InvestmentsHubContext } from '../hub/InvestmentsHubContext';
import { AssetBasketPromotionTooltip } from './tooltips/AssetBasketPromotionTooltip';
import { IpoPromotionTooltip } from './tooltips/IpoPromotionTooltip';
import { TradingSignalIntroTooltip } from './tooltips/TradingSignalIntroTooltip';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_ipo: true;
    invest_one_click_basket: true;
    invest_trading_signals_stock_details: true;
  }
}

/** The first in this order shows; the next one waits until it is dismissed. */
const CANDIDATES = [
  { flag: 'invest_ipo', props: 'ipoPromotionTooltipProps', Tooltip: IpoPromotionTooltip },
  { flag: 'invest_one_click_basket', props: 'assetBasketPromotionTooltipProps', Tooltip: AssetBasketPromotionTooltip },
  {
    flag: 'invest_trading_signals_stock_details',
    props: 'tradingSignalTooltipProps',
    Tooltip: TradingSignalIntroTooltip,
  },
] as const;

/** Points the customer of the hub to one feature at a time. */
export function HighlightTooltip() {
  const isOn = isCustomerFeatureFlagEnabled(useTypedSelector((state) => state.app.customerFeatureFlags));
  const { common } = use(InvestmentsHubContext);
  // Both conditions must hold, so a promotion whose flag is off does not hold up the ones after
  // it. With invest_ipo off and the other two on and visible, the basket tooltip is chosen.
  const chosen = CANDIDATES.find(({ flag, props }) => isOn(flag) && common[props].isVisible);
  return chosen ? <chosen.Tooltip {...common[chosen.props]} /> : null;
}
