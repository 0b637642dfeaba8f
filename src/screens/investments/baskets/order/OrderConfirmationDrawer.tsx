/*
 * Asks the customer to confirm a basket order before it is placed. The order summary becomes rows
 * through the shared hook, and the purchase cost adds its own rows and a total. That total is held
 * against the available cash and decides whether the button works. Placing the order and closing
 * the drawer afterwards are left to the caller.
 */
import '#/domain/investments/baskets/texts';
import '../../stockOrders/plan/texts';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { usePurchaseCost } from '../../common/rules/usePurchaseCost';
import {
  type BasketOrderSummary,
  useAssetBasketOrderConfirmationKeyValueItems,
} from './useAssetBasketOrderConfirmationKeyValueItems';

type Props = {
  visibility: Visibility;
  order: BasketOrderSummary;
  allocations: readonly { ric: string; percentage: number }[];
  paidFrom: string | undefined;
  /** What can pay for it now. A plan is paid on its days. */
  available: number | undefined;
  /**
   * Takes the drawer off the screen but leaves `visibility` as it is, so the drawer returns once
   * this is false again.
   */
  isHidden: boolean;
  isPlacingOrder: boolean;
  onConfirm: () => void;
};

export function OrderConfirmationDrawer({
  visibility,
  order,
  allocations,
  paidFrom,
  available = Number.POSITIVE_INFINITY,
  isHidden,
  isPlacingOrder,
  onConfirm,
}: Props) {
  const t = useTranslation();
  const keyValues = useAssetBasketOrderConfirmationKeyValueItems(order);
  // A missing amount is costed as 0. The cost follows `visibility` alone, so `isHidden` does not
  // change what it is told.
  const cost = usePurchaseCost({ amount: order.orderAmount ?? 0, allocations, isOnScreen: visibility.isVisible });
  // An unknown total is not too dear, but it still disables the button. With 500 available, a
  // total of 500 passes and 500.01 does not; without `available` the limit is infinite.
  const isTooDear = cost.total !== undefined && cost.total > available;

  // Dismissing does nothing while the order is being placed, so the customer keeps sight of it
  // until the request ends.
  return (
    <ScrollViewDrawer
      isVisible={visibility.isVisible && !isHidden}
      title={t('investments.assetBasket.order.confirm.title')}
      onDismiss={() => !isPlacingOrder && visibility.hide()}
      primaryBtn={{
        label: t('common.cta.confirm'),
        isLoading: isPlacingOrder,
        isDisabled: cost.total === undefined || isTooDear,
        onPress: onConfirm,
      }}
    >
      <KeyValueItems
        keyValues={[
          ...keyValues,
          ...cost.rows,
          { keyTitle: t('investments.stockRecurringOrder.paidFrom'), value: paidFrom },
        ]}
      />
      {isTooDear && (
        <Text type="Label2MediumNegative" mx="L" mt="M" role="alert">
          {t('investments.assetBasket.order.amount.tooLittleCash', {
            amount: amountWithCurrency(available, order.orderCurrencyLabel),
          })}
        </Text>
      )}
      <Text type="Label2LightGrey700" mx="L" mt="M">
        {t('investments.assetBasket.order.confirm.note')}
      </Text>
    </ScrollViewDrawer>
  );
}
