import { InvestmentsInsightBox } from '../common/InvestmentsInsightBox';
import { useBuyingBarrier } from '../common/permissions/useBuyingBarrier';
import { IneligibleForAllInvestmentProductsTooltip } from '../hub/notices/IneligibleForAllInvestmentProductsTooltip';
import { useIsIneligibleForAllInvestmentProducts } from '../lists/trade/useIsIneligibleForAllInvestmentProducts';
import { NoAccountNotice } from './NoAccountNotice';
import { useHasNoInvestmentAccount } from './useKnownInvestmentAccount';

/** Why Buy is disabled, for whoever may buy nothing at all. */
export function TradeNotices({ isAccountKnown }: { isAccountKnown: boolean }) {
  const hasNoAccount = useHasNoInvestmentAccount(isAccountKnown);
  const isIneligible = useIsIneligibleForAllInvestmentProducts();
  const barrier = useBuyingBarrier();
  return (
    <>
      {hasNoAccount && <NoAccountNotice />}
      {barrier && <InvestmentsInsightBox isVisible {...barrier} />}
      {isIneligible && <IneligibleForAllInvestmentProductsTooltip isVisible />}
    </>
  );
}
