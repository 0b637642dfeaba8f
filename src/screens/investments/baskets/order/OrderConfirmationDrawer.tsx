import '#/domain/investments/baskets/texts';
import '../../stockOrders/plan/texts';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import {
  type BasketOrderSummary,
  useAssetBasketOrderConfirmationKeyValueItems,
} from './useAssetBasketOrderConfirmationKeyValueItems';

type Props = {
  visibility: Visibility;
  order: BasketOrderSummary;
  paidFrom: string | undefined;
  isPlacingOrder: boolean;
  onConfirm: () => void;
};

export function OrderConfirmationDrawer({ visibility, order, paidFrom, isPlacingOrder, onConfirm }: Props) {
  const t = useTranslation();
  const keyValues = useAssetBasketOrderConfirmationKeyValueItems(order);

  return (
    <ScrollViewDrawer
      isVisible={visibility.isVisible}
      title={t('investments.assetBasket.order.confirm.title')}
      onDismiss={() => !isPlacingOrder && visibility.hide()}
      primaryBtn={{ label: t('common.confirm'), isLoading: isPlacingOrder, onPress: onConfirm }}
    >
      <KeyValueItems
        keyValues={[...keyValues, { keyTitle: t('investments.stockRecurringOrder.paidFrom'), value: paidFrom }]}
      />
      <Text type="Label2LightGrey700" mx="L" mt="M">
        {t('investments.assetBasket.order.confirm.note')}
      </Text>
    </ScrollViewDrawer>
  );
}
