/*
 * Maps the route names of the investment baskets to the components that draw them. The two list
 * routes are named without the "Screen" suffix of their components, while the other three share
 * one name with theirs, so renaming one of those components also renames its route key.
 */
import { InvestmentsAssetBasketDetailScreen } from './detail/InvestmentsAssetBasketDetailScreen';
import { InvestmentsAssetBasketThemesListScreen } from './lists/InvestmentsAssetBasketThemesListScreen';
import { InvestmentsAssetBasketTopInvestorsListScreen } from './lists/InvestmentsAssetBasketTopInvestorsListScreen';
import { InvestmentsAssetBasketOrderScreen } from './order/InvestmentsAssetBasketOrderScreen';
import { InvestmentsAssetBasketOrderSuccessScreen } from './order/InvestmentsAssetBasketOrderSuccessScreen';

export const screens = {
  InvestmentsAssetBasketThemesList: InvestmentsAssetBasketThemesListScreen,
  InvestmentsAssetBasketTopInvestorsList: InvestmentsAssetBasketTopInvestorsListScreen,
  InvestmentsAssetBasketDetailScreen,
  InvestmentsAssetBasketOrderScreen,
  InvestmentsAssetBasketOrderSuccessScreen,
};
