/*
 * Takes a press on a trade button through to the order screen. The core hook gets the screen's
 * parameters, runs the checks one after another and navigates if none refuses; its busy side
 * drives the spinners meanwhile. Two wrappers feed it: one for a screen that already holds the
 * fund's details, one for a list that loads them on each press. A step that throws is logged and
 * answered with an alert, and no order screen opens.
 */
import { useEffect, useRef, useState } from 'react';
import { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useIsAway } from '#/core/navigation/useIsAway';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useBuyingBarrier } from '../../../common/permissions/useBuyingBarrier';
import { getMutualFundTradingStatus } from '../../mutualFundsSlice';
import type { FundProductDetailsFragment } from '../fundProduct.generated';
import { MutualFundsErrorCodes } from '../MutualFundsErrors';
import { type AlertHandles, useCheckTradingBlockagesByIsin } from './fundBlockages';
import { useAccountRiskProfileBlocks } from './useAccountRiskProfileBlocks';
import { useSingleFundsEligibilityCheck } from './useSingleFundsEligibilityCheck';

export type FundNav = { date: string; nav: number };

export type TradeScreenParams = {
  productDetails: FundProductDetailsFragment;
  /** None on the day on which a fund starts. */
  currentNav?: FundNav | null;
};

/**
 * Args is whatever the press handlers receive: nothing on a fund's own screen, the ISIN in a list.
 * It reaches getTradeScreenParams unchanged.
 */
type CoreProps<Args extends unknown[]> = AlertHandles & {
  originRoute: RouteName;
  isTradeDisabled?: boolean;
  /** Nothing when the fund's details cannot be read. */
  getTradeScreenParams: (...args: Args) => Partial<TradeScreenParams> | Promise<Partial<TradeScreenParams>>;
  /** Asked after the checks. */
  isStillWanted?: (isin: string) => boolean;
};

/** Each check tells the customer what stands in the way. */
function usePreTradeCheck({
  originRoute,
  openErrorAlert,
  dismissErrorAlert,
}: AlertHandles & { originRoute: RouteName }) {
  const dispatch = useTypedDispatch();
  const { checkTradingBlockagesByIsin } = useCheckTradingBlockagesByIsin({ openErrorAlert, dismissErrorAlert });
  const { checkSingleFundsEligibility } = useSingleFundsEligibilityCheck({
    originRoute,
    openPopupAlert: openErrorAlert,
    dismissPopupAlert: dismissErrorAlert,
  });

  // Returns false so that a check can alert and refuse in a single return statement.
  const refuse = (errorCodeToTranslate: MutualFundsErrorCodes) => {
    openErrorAlert({ errorCodeToTranslate });
    return false;
  };

  // Stops at the first refusal, so the customer sees one reason at a time: service, side,
  // eligibility, then the fund. A check that rejects makes the whole promise reject, and trade
  // handles that.
  async function mayTrade(side: MutualFundOrderSide, isin: string): Promise<boolean> {
    // Uses the answer to this request instead of the status from the last render, which may be out
    // of date by now.
    const { serviceStatus, orderBlockages } = await dispatch(getMutualFundTradingStatus());
    if (!serviceStatus.tradingAllowed) return refuse(MutualFundsErrorCodes.TradingClosed);
    if (orderBlockages[side]) return refuse(MutualFundsErrorCodes.SideBlocked);
    // Selling skips this check, so somebody who may not buy can still sell what they hold. The
    // check opens its own alert, hence a plain false.
    if (side === MutualFundOrderSide.Buy && !(await checkSingleFundsEligibility())) return false;
    // Negated because the check returns true for a blocked fund.
    return !(await checkTradingBlockagesByIsin(isin, side));
  }

  return { mayTrade, refuse };
}

/**
 * What has to hold before an order screen opens: the service, the customer's side, their risk profile and eligibility,
 * then the fund. The bank checks all of it again.
 */
function useFundTradeActionsCore<Args extends unknown[]>({
  originRoute,
  isTradeDisabled = false,
  getTradeScreenParams,
  isStillWanted = () => true,
  ...alert
}: CoreProps<Args>) {
  // The stored status only enables or disables the buttons; mayTrade asks again on every press.
  const service = useTypedSelector((state) => state.mutualFunds.serviceStatus);
  const risk = useAccountRiskProfileBlocks();
  const hasBuyingBarrier = useBuyingBarrier() !== undefined;
  const isAway = useIsAway();
  // The checks take time, and the customer may have left meanwhile. isAway is called when the
  // alert is due, not at render, so a late refusal does not pop up over another screen.
  const openErrorAlert: typeof alert.openErrorAlert = (options) => {
    if (!isAway()) alert.openErrorAlert(options);
  };
  // openErrorAlert has to follow the spread, or the unwrapped version in alert would win.
  const { mayTrade, refuse } = usePreTradeCheck({ ...alert, originRoute, openErrorAlert });
  const [busySide, setBusySide] = useState<MutualFundOrderSide>();
  const startsPlans = useTypedSelector((state) => state.investments.startsPlans);

  // isRecurring matters to the buy screen alone. A normal buy takes it from the stored
  // startsPlans, while onPressCreateInvestmentRule forces it to true.
  async function trade(side: MutualFundOrderSide, args: Args, isRecurring = startsPlans) {
    // While one side is busy, a press on either button does nothing.
    if (busySide) return;
    setBusySide(side);
    try {
      const { productDetails, currentNav } = await getTradeScreenParams(...args);
      // Comes before the checks because they need the ISIN out of the details.
      if (!productDetails) return refuse(MutualFundsErrorCodes.UnhandledGeneric);
      // The last two questions come after the awaits, since their answers can change while the
      // checks run. They end the trade silently: there is nothing to tell somebody who has moved
      // on.
      if (!(await mayTrade(side, productDetails.isin)) || !isStillWanted(productDetails.isin) || isAway()) return;
      const params = { productDetails, currentNav };
      if (side === MutualFundOrderSide.Sell) NavigationService.navigateWithParams(Routes.MutualFundSell, params);
      else NavigationService.navigateWithParams(Routes.MutualFundBuy, { ...params, isRecurring });
    } catch (error) {
      // A check that could not be made is no permission.
      Logger.error(error, { side }, { squad: Squad.MF, journey: Journey.MF_PRODUCT_TRADE });
      openErrorAlert();
    } finally {
      // Runs after refusals and early returns as well, so the spinner stops in every case.
      setBusySide(undefined);
    }
  }

  return {
    isBuyDisabled: isTradeDisabled || !service.tradingAllowed || risk.isBuyDisabled || hasBuyingBarrier,
    isSellDisabled: isTradeDisabled || !service.tradingAllowed || risk.isSellDisabled,
    isBuyLoading: busySide === MutualFundOrderSide.Buy,
    isSellLoading: busySide === MutualFundOrderSide.Sell,
    // The promise can be dropped because trade catches what its steps throw.
    onPressBuy: (...args: Args) => void trade(MutualFundOrderSide.Buy, args),
    onPressSell: (...args: Args) => void trade(MutualFundOrderSide.Sell, args),
    onPressCreateInvestmentRule: (...args: Args) => void trade(MutualFundOrderSide.Buy, args, true),
  };
}

type ActionsProps = AlertHandles &
  Partial<TradeScreenParams> & { originRoute: RouteName; hasError: boolean; isLoadingDetails: boolean };

/** For a screen that holds the fund's details. */
export function useFundTradeActions({ productDetails, currentNav, hasError, isLoadingDetails, ...core }: ActionsProps) {
  // Another share class may be chosen while the checks run, and has a button of its own.
  const shownIsin = useRef<string>(undefined);
  // A running trade keeps the values of the render it began in, so it needs a ref to see the
  // current fund. Started for share class A and switched to B, it compares A with B and opens
  // nothing.
  useEffect(() => {
    shownIsin.current = productDetails?.isin;
  }, [productDetails?.isin]);
  return useFundTradeActionsCore<[]>({
    ...core,
    isStillWanted: (isin) => isin === shownIsin.current,
    isTradeDisabled: hasError || isLoadingDetails || !productDetails,
    // The details are already there, so this returns them without a promise; the core awaits
    // either kind.
    getTradeScreenParams: () => ({ productDetails, currentNav }),
  });
}

type LazyProps<Args extends unknown[]> = AlertHandles & {
  originRoute: RouteName;
  getProductDetails: (...args: Args) => Promise<FundProductDetailsFragment | undefined>;
  getCurrentNav?: (...args: Args) => Promise<FundNav | null | undefined>;
};

/** For a list: the details load when a button is pressed. */
export function useFundTradeLazyActions<Args extends unknown[]>({
  getProductDetails,
  getCurrentNav,
  ...core
}: LazyProps<Args>) {
  return useFundTradeActionsCore<Args>({
    ...core,
    // The NAV is requested after the details, and only if the caller passed getCurrentNav. If
    // either request rejects, the trade ends in the core's catch block.
    async getTradeScreenParams(...args) {
      const productDetails = await getProductDetails(...args);
      return getCurrentNav ? { productDetails, currentNav: await getCurrentNav(...args) } : { productDetails };
    },
  });
}
