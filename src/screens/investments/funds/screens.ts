/*
 * Gathers the fund screens under their route names for the route table, which loads them through a
 * dynamic import. They arrive as one bundle of modules, so a static import of this one from code
 * that runs at startup would bring all of them in early.
 */
import { MutualFundDetailsScreen } from './detail/MutualFundDetailsScreen';
import { MutualFundDocumentScreen } from './documents/MutualFundDocumentScreen';
import { MutualFundInvestmentAgreementScreen } from './documents/MutualFundInvestmentAgreementScreen';
import { MutualFundHoldingsScreen } from './lists/holdings/MutualFundHoldingsScreen';
import { MutualFundSearchResultsScreen } from './lists/search/MutualFundSearchResultsScreen';
import { MutualFundBuyScreen } from './orders/buy/MutualFundBuyScreen';
import { MutualFundSellScreen } from './orders/sell/MutualFundSellScreen';
import { MutualFundBuySuccessScreen } from './orders/success/MutualFundBuySuccessScreen';
import { MutualFundSellSuccessScreen } from './orders/success/MutualFundSellSuccessScreen';

/**
 * Each key is also a key of `mutualFundRoutes` and of `RouteParams`. A new screen needs an entry
 * in all three.
 */
export const screens = {
  MutualFundDetails: MutualFundDetailsScreen,
  MutualFundBuy: MutualFundBuyScreen,
  MutualFundBuySuccess: MutualFundBuySuccessScreen,
  MutualFundSell: MutualFundSellScreen,
  MutualFundSellSuccess: MutualFundSellSuccessScreen,
  MutualFundDocument: MutualFundDocumentScreen,
  MutualFundInvestmentAgreement: MutualFundInvestmentAgreementScreen,
  MutualFundSearchResults: MutualFundSearchResultsScreen,
  MutualFundHoldings: MutualFundHoldingsScreen,
};
