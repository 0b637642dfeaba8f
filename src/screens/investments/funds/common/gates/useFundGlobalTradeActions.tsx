/*
 * Gives a whole list of funds one shared set of trade actions. A fund's details and current NAV
 * load when one of its buttons is pressed, and then go through the checks behind
 * useFundTradeLazyActions. Those actions know which side is busy but not which row, so the pressed
 * ISIN is kept here and the two are combined for the spinners.
 */
import { useState } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { FundNavHistoryDocument, FundProductDocument } from '../fundProduct.generated';
import { getHistoricalNavFromDate } from '../navPeriods';
import { useFundTradeLazyActions } from './useFundTradeActions';
import { useInvestmentRoute } from './useInvestmentRoute';

/**
 * Undefined when the answer holds no product; the trade flow then refuses with a generic error.
 */
async function getProductDetails(isin: string) {
  const { data } = await apolloClient.query({
    query: FundProductDocument,
    variables: { isin },
    fetchPolicy: 'network-only',
  });
  return data?.fundProduct;
}

/**
 * The query needs a start date, but of its answer just currentNav is used, so the shortest period
 * will do.
 */
async function getCurrentNav(isin: string) {
  const { data } = await apolloClient.query({
    query: FundNavHistoryDocument,
    variables: { isin, from: getHistoricalNavFromDate('oneMonth') },
    fetchPolicy: 'network-only',
  });
  return data?.fundNavHistory.currentNav;
}

/** The trade buttons of a list of funds, by ISIN. The list renders `errorAlert` once. */
export function useFundGlobalTradeActions() {
  const originRoute = useInvestmentRoute();
  const { errorAlert, openErrorAlert, dismissErrorAlert } = useErrorAlert();
  const [pressedIsin, setPressedIsin] = useState<string>();
  const actions = useFundTradeLazyActions({
    originRoute,
    openErrorAlert,
    dismissErrorAlert,
    getProductDetails,
    getCurrentNav,
  });

  // Notes the row before the action starts, so the row is known when the busy side is set.
  const remembering = (press: (isin: string) => void) => (isin: string) => {
    setPressedIsin(isin);
    press(isin);
  };

  return {
    errorAlert,
    isBuyLoading: actions.isBuyLoading,
    isBuyDisabled: actions.isBuyDisabled,
    /** Of a row whose buttons can do nothing at all. */
    isItemDisabled: (_isin: string) => actions.isBuyDisabled && actions.isSellDisabled,
    // The ISIN stays remembered after a trade ends, so it means nothing without the loading flag:
    // both have to hold for a spinner.
    isItemBuyLoading: (isin: string) => isin === pressedIsin && actions.isBuyLoading,
    isItemSellLoading: (isin: string) => isin === pressedIsin && actions.isSellLoading,
    onPressBuy: remembering(actions.onPressBuy),
    onPressSell: remembering(actions.onPressSell),
    onPressCreateInvestmentRule: remembering(actions.onPressCreateInvestmentRule),
  };
}
