import { TradeNotices } from '../../product/TradeNotices';
import { useIsBarredFromBuying } from '../../product/useIsBarredFromBuying';
import { useKnownInvestmentAccount } from '../../product/useKnownInvestmentAccount';

/** For the plan of whatever but a fund: whoever may buy nothing for now cannot change it, and reads why. */
export function useBuyingHints() {
  const isAccountKnown = useKnownInvestmentAccount();
  const isBarred = useIsBarredFromBuying(isAccountKnown);
  return {
    isEditButtonDisabled: isBarred,
    isEditUnready: !isAccountKnown,
    areHintsLoading: !isAccountKnown,
    tooltips: [{ isVisible: isBarred, element: <TradeNotices isAccountKnown={isAccountKnown} /> }],
  };
}
