/*
 * Shows what keeps the customer from buying, as two notices decided by separate hooks, so both,
 * one or neither can appear.
 */
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';
import { useBuyingBarrier } from '../../common/permissions/useBuyingBarrier';
import { IneligibleForAllInvestmentProductsTooltip } from '../../hub/notices/IneligibleForAllInvestmentProductsTooltip';
import { useIsIneligibleForAllInvestmentProducts } from '../../lists/trade/useIsIneligibleForAllInvestmentProducts';

/** Why Buy is disabled, for whoever may buy nothing at all. */
export function TradeNotices() {
  const isIneligible = useIsIneligibleForAllInvestmentProducts();
  const barrier = useBuyingBarrier();
  // The barrier is spread after isVisible, so a field of that name inside it would win.
  return (
    <>
      {barrier && <InvestmentsInsightBox isVisible {...barrier} />}
      {isIneligible && <IneligibleForAllInvestmentProductsTooltip isVisible />}
    </>
  );
}
