/*
 * Shows a short list of limit orders in a card whose header button opens the full list. The
 * query's result comes in as props, so the caller decides which statuses are asked for. Without
 * data the card shows an error with a retry, or a skeleton; with data it shows rows, or an
 * invitation to set a target price when there are none.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateToTargetPrice } from '#/domain/fx/exchange/newFxFlow';
import { LimitOrderRow } from './LimitOrderRow';
import type { useGetFxLimitOrders } from './useGetFxLimitOrders';

/**
 * Takes the first ones in the order received, without sorting: of five orders, the first three are
 * drawn.
 */
const SHOWN_ORDERS = 3;

const openList = () => NavigationService.navigateWithParams(Routes.ForeignExchangeLimitOrderList);

/**
 * Derived from the hook's return type, so the props follow any change to it.
 */
type Props = Pick<ReturnType<typeof useGetFxLimitOrders>, 'fxLimitOrders' | 'hasError' | 'refetch'>;

/**
 * Data wins over an error: if a later refetch fails while orders are still at hand, the rows stay.
 * An empty array counts as data, so it leads to the invitation and not to the skeleton.
 */
export function OpenLimitOrdersCard({ fxLimitOrders, hasError, refetch }: Props) {
  const t = useTranslation();

  return (
    <ListingCard title={t('accounts.fx.targetPrice.list.title')} onHeaderButtonPress={openList}>
      {!fxLimitOrders &&
        (hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <LoadingActivityItemSkeleton />)}
      {fxLimitOrders && (
        <View style={styles.body}>
          {fxLimitOrders.slice(0, SHOWN_ORDERS).map((order) => (
            <LimitOrderRow key={order.id} order={order} />
          ))}
          {fxLimitOrders.length === 0 && (
            <View style={styles.empty}>
              <Text type="Label1LightGrey700" textAlign="center">
                {t('accounts.fx.targetPrice.list.empty.description')}
              </Text>
              <Button
                type="secondary"
                size="SM"
                label={t('accounts.fx.targetPrice.list.new')}
                onPress={navigateToTargetPrice}
              />
            </View>
          )}
        </View>
      )}
    </ListingCard>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: Spacings.M, paddingVertical: Spacings.XS },
  empty: { alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.M },
});
