import { usTradingNotice } from '../../lists/trade/UsTradeActivationTooltip';
import type { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { TradeNotices } from '../../product/TradeNotices';
import { useIsBarredFromBuying } from '../../product/useIsBarredFromBuying';
import { useKnownInvestmentAccount } from '../../product/useKnownInvestmentAccount';

/**
 * For the plan of whatever but a fund: whoever may buy nothing for now cannot change it, and reads why. A plan for the US
 * market buys nothing either while that is not activated.
 */
export function useBuyingHints(usTrading?: ReturnType<typeof useUsTradeActivation>) {
  const isAccountKnown = useKnownInvestmentAccount();
  const isBarred = useIsBarredFromBuying(isAccountKnown);
  return {
    isEditButtonDisabled: isBarred,
    isEditUnready: !isAccountKnown,
    areHintsLoading: !isAccountKnown,
    tooltips: [
      { isVisible: isBarred, element: <TradeNotices isAccountKnown={isAccountKnown} /> },
      ...(isAccountKnown && usTrading ? [usTradingNotice(usTrading)] : []),
    ],
  };
}
