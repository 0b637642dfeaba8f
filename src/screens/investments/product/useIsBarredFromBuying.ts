/*
 * Joins three independent checks, any of which bars the customer. The hooks run before the ||,
 * because short-circuiting past one would change the order of hooks between renders, which React
 * forbids.
 */
import { useBuyingBarrier } from '../common/permissions/useBuyingBarrier';
import { useIsIneligibleForAllInvestmentProducts } from '../lists/trade/useIsIneligibleForAllInvestmentProducts';
import { useHasNoInvestmentAccount } from './useKnownInvestmentAccount';

/** Whether the customer may buy nothing at all. `TradeNotices` says why. */
export function useIsBarredFromBuying(isAccountKnown: boolean): boolean {
  const hasNoAccount = useHasNoInvestmentAccount(isAccountKnown);
  const isIneligible = useIsIneligibleForAllInvestmentProducts();
  const barrier = useBuyingBarrier();
  return hasNoAccount || isIneligible || barrier !== undefined;
}
