/*
 * Collects what stands between a customer and buying one fund, as a list of hints for the fund's
 * screen. The sources are the stored trading status, the risk profile, the buying barrier, the
 * account, the eligibility state and the blockages of this fund. Each becomes an item with its own
 * visibility, and a single visible item is enough to disable buying. On mount the trading status
 * is requested afresh, and the blockages are read again when the customer returns to the screen.
 */
import { useEffect } from 'react';
import { InvestmentProductEligibilityState, MutualFundByIsinBlockageType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { RouteName } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedDispatch } from '#/core/state/hooks';
import { InvestmentsInsightBox } from '../../../common/InvestmentsInsightBox';
import { useBuyingBarrier } from '../../../common/permissions/useBuyingBarrier';
import { NoAccountNotice } from '../../../product/NoAccountNotice';
import { useHasNoInvestmentAccount, useKnownInvestmentAccount } from '../../../product/useKnownInvestmentAccount';
import { getMutualFundTradingStatus } from '../../mutualFundsSlice';
import { useMutualFundsTradingBlockageByIsinQuery } from '../fundProduct.generated';
import { useAccountRiskProfileBlocks } from '../gates/useAccountRiskProfileBlocks';
import { useSingleFundsEligibilityCheck } from '../gates/useSingleFundsEligibilityCheck';
import {
  FundSuspensionTooltip,
  FundTradingUnavailableTooltip,
  InvestmentHorizonMismatchedTooltip,
  ProductTypeIneligibleTooltip,
  SingleFundsEligibilityUpgradeTooltip,
  type TooltipItem,
  useFundTradingUnavailableMessage,
} from './FundTooltips';

/** Never opens a popup: it only shows what stands in the way. */
export function useSingleFundsEligibilityTooltip(originRoute: RouteName) {
  // Null for both handlers, as the popup belongs to pressing a button and not to looking at a
  // fund.
  const { isNewEligibilityModelEnabled, getSingleFundsEligibilityStateMemoized, refetch, isLoading } =
    useSingleFundsEligibilityCheck({ originRoute, openPopupAlert: null, dismissPopupAlert: null });
  // With the flag off there is no state, so neither tooltip below shows.
  const state = isNewEligibilityModelEnabled ? getSingleFundsEligibilityStateMemoized() : undefined;

  const isIneligible = state === InvestmentProductEligibilityState.Ineligible;
  const isUpgradeNeeded = state === InvestmentProductEligibilityState.UpgradeNeeded;
  // An Eligible customer sees nothing, and neither does one whose state is still loading or could
  // not be read.
  const isVisible = isIneligible || isUpgradeNeeded;
  const tooltipProps: TooltipItem = {
    isVisible,
    element: isIneligible ? (
      <ProductTypeIneligibleTooltip isVisible />
    ) : isUpgradeNeeded ? (
      <SingleFundsEligibilityUpgradeTooltip isVisible originRoute={originRoute} />
    ) : null,
  };
  return { isNewEligibilityModelEnabled, isVisible, isIneligible, tooltipProps, refetch, isLoading };
}

/** All hints about trading one fund, the most general first. */
export function useFundTooltips({ isin, originRoute }: { isin: string; originRoute: RouteName }) {
  const dispatch = useTypedDispatch();
  // Taking the two flags out leaves the props that the unavailable box accepts. The two are not
  // used below.
  const { tradingAllowed, bcpTriggered, ...unavailable } = useFundTradingUnavailableMessage();
  const risk = useAccountRiskProfileBlocks();
  const barrier = useBuyingBarrier();
  const isAccountKnown = useKnownInvestmentAccount();
  const hasNoAccount = useHasNoInvestmentAccount(isAccountKnown);
  const eligibility = useSingleFundsEligibilityTooltip(originRoute);
  // Shows cached blockages at once and corrects them when the network answers. Only the buy side
  // is read; a blockage for selling comes up when the sell button is pressed and
  // checkTradingBlockagesByIsin runs.
  const blockages = useQueryState(
    useMutualFundsTradingBlockageByIsinQuery({ variables: { input: { isin } }, fetchPolicy: 'cache-and-network' }),
    (data) => data.mutualFundsTradingBlockageByIsin.buyBlockages,
  );
  // The way out of a mismatch leads through the customer's profile and back.
  useRefetchOnReturn(blockages.refetch);
  // Not everybody comes from the hub, which reads it too; a stored "closed" would keep the buttons from asking.
  useEffect(() => {
    // A failure is ignored because this is only a refresh: the stored status stays in use, and a
    // press on a trade button asks again and reports its own errors.
    dispatch(getMutualFundTradingStatus()).catch(() => undefined);
  }, [dispatch]);
  // Counts as not suspended until the blockages have loaded; isLoading below tells the two cases
  // apart.
  const isSuspended = blockages.data?.includes(MutualFundByIsinBlockageType.FundSuspension) ?? false;
  const isMismatched = blockages.data?.includes(MutualFundByIsinBlockageType.InvestmentHorizonMismatched) ?? false;

  // Both reasons have the same words.
  const isRefusedByRiskAlone = risk.isBuyDisabled && (hasNoAccount || !eligibility.isIneligible);

  // The order here is the order of display. An account holder who is ineligible and also blocked
  // by risk gets the ineligible box from the fourth place only, since isRefusedByRiskAlone is then
  // false. Without an account the notice takes that place, so the risk box has to speak for itself
  // and may appear as well.
  const tooltips: TooltipItem[] = [
    { isVisible: unavailable.isVisible, element: <FundTradingUnavailableTooltip {...unavailable} /> },
    { isVisible: isSuspended, element: <FundSuspensionTooltip isVisible={isSuspended} isin={isin} /> },
    { isVisible: barrier !== undefined, element: barrier && <InvestmentsInsightBox isVisible {...barrier} /> },
    hasNoAccount ? { isVisible: true, element: <NoAccountNotice /> } : eligibility.tooltipProps,
    { isVisible: isRefusedByRiskAlone, element: <ProductTypeIneligibleTooltip isVisible={isRefusedByRiskAlone} /> },
    { isVisible: isMismatched, element: <InvestmentHorizonMismatchedTooltip isVisible={isMismatched} /> },
  ];
  // Every item counts towards isBuyDisabled, so a hint that is merely informative must not join
  // this list, or it would switch buying off. isLoading stays true until the blockages, the
  // eligibility and the account are all settled.
  return {
    tooltips,
    isBuyDisabled: tooltips.some(({ isVisible }) => isVisible),
    isLoading: blockages.isLoading || eligibility.isLoading || !isAccountKnown,
  };
}
