/*
 * Shows a time deposit promotion in the account list, a skeleton in its place while products load,
 * or nothing. The customer's balances narrow the products, and the promoted currency is chosen
 * from what is left.
 */
import { View } from 'react-native';
import { useNowEach } from '#/components/dates/useNow';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { useDashboard } from '#/domain/customer/overview/useDashboard';
import { BANNER_HEIGHT, bannerStyles } from '#/domain/deposits/newFunds/bannerStyles';
import { useTimeDepositProducts } from '#/domain/deposits/products/useTimeDepositProducts';
import { goToCreateTimeDeposit } from './bannerActions';
import { getPromotedDenomination, getTimeDepositMaxRate } from './promotions';
import { TimeDepositPromotionBanner } from './TimeDepositPromotionBanner';

/** Promotes only currencies in which the customer has an account to pay from. */
export function AccountListBannerV2() {
  const balances = useDashboard().customer?.mainAccount?.currencyBalances;
  const { products, isLoading } = useTimeDepositProducts();
  // The current time is an input too, renewed hourly, so the choice can change while the page
  // stays open. Until products arrive the list is undefined.
  const denomination = getPromotedDenomination(
    products?.filter((product) => getCurrencyBalance(product.denomination, balances)),
    new Date(useNowEach('hour')),
  );

  // Nothing is drawn only once loading is over without a match. If a currency is already known
  // during loading, the banner shows at once.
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
