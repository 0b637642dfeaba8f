/*
 * Shows a time deposit promotion for one currency, chosen from the products whose denomination
 * passes the balance check. The balances come from the dashboard data and the products from their
 * own query, and together they decide between the banner, a placeholder and nothing.
 */
import { View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { getCurrencyBalance } from '#/screens/accounts/data/accountBalances';
import { useTimeDepositProducts } from '#/screens/accounts/timeDeposits/products/useTimeDepositProducts';
import { useDashboard } from '#/screens/dashboard/home/useDashboard';
import { goToCreateTimeDeposit } from './bannerActions';
import { BANNER_HEIGHT, bannerStyles } from './bannerStyles';
import { getPromotedDenomination, getTimeDepositMaxRate } from './promotions';
import { TimeDepositPromotionBanner } from './TimeDepositPromotionBanner';

/** Promotes only currencies in which the customer has an account to pay from. */
export function AccountListBannerV2() {
  const balances = useDashboard().customer?.mainAccount?.currencyBalances;
  const { products, isLoading } = useTimeDepositProducts();
  // The result of getCurrencyBalance serves as a plain truth test here. The filter narrows only
  // the choice of currency: the rate shown is worked out from the full product list.
  const denomination = getPromotedDenomination(
    products?.filter((product) => getCurrencyBalance(product.denomination, balances)),
  );

  // Nothing is drawn once the products are settled without a match. While they load, the skeleton
  // holds the place at the banner's height, and a denomination found early replaces it at once.
  if (!isLoading && !denomination) return null;
  return (
    <View style={bannerStyles.frame}>
      {denomination ? (
        <TimeDepositPromotionBanner
          denomination={denomination}
          maxTimeDepositRate={getTimeDepositMaxRate(denomination, products)}
          onPress={() => goToCreateTimeDeposit(denomination)}
        />
      ) : (
        <RectangleLoadingSkeleton width="100%" height={BANNER_HEIGHT} borderRadius="xl" />
      )}
    </View>
  );
}
