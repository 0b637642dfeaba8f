import './texts';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useRecurringOrders } from '#/domain/fx/recurringOrders/useRecurringOrders';
import { RulesList } from '#/domain/payments/rules/RulesList';
import { CardColumn } from '../hub/CardColumn';
import { navigateToFxFlowRecurringBuy } from '../hub/fxNavigation';
export function ForeignExchangeRecurringOrderListScreen() {
  const t = useTranslation();
  return (
    <GroundPage title={t('accounts.fx.recurringOrders')}>
      <CardColumn>
        <OrdersOfStatus status={RecurringFxOrderStatus.Open} />
        <Button
          type="secondary"
          label={t('accounts.fx.recurringOrder.list.new')}
          onPress={navigateToFxFlowRecurringBuy}
        />
        <OrdersOfStatus status={RecurringFxOrderStatus.Completed} />
        <OrdersOfStatus status={RecurringFxOrderStatus.Cancelled} />
      </CardColumn>
    </GroundPage>
  );
}

function OrdersOfStatus({ status }: { status: RecurringFxOrderStatus }) {
  const t = useTranslation();
  const { recurringOrders, isLoading, hasError, refetch } = useRecurringOrders(status);
  const isEmpty = recurringOrders.length === 0;
  if (isEmpty && status !== RecurringFxOrderStatus.Open) return null;

  return (
    <ListingCard title={t(`accounts.fx.recurringOrder.status.${status}`)}>
      {isEmpty && hasError ? (
        <ErrorBlock onRetryPress={refetch} />
      ) : (
        <RulesList
          rules={recurringOrders}
          isLoading={isEmpty && isLoading}
          isPressable
          noItemsDescriptionTS="accounts.fx.recurringOrder.list.empty"
        />
      )}
    </ListingCard>
  );
}
