import type { RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { newestFirst } from './newestFirst';
import { useGetRecurringOrdersQuery } from './recurringOrders.generated';

export function useRecurringOrders(status: RecurringFxOrderStatus) {
  const { data, ...query } = useQueryState(
    useGetRecurringOrdersQuery({ variables: { input: { status } }, fetchPolicy: 'cache-and-network' }),
    ({ recurringFXOrders }) => recurringFXOrders,
  );

  const recurringOrders = newestFirst(data ?? []).map(({ tradeAmount, createdAt, ...order }) => ({
    ...order,
    amount: tradeAmount,
    __typename: 'RecurringFxRuleResponse',
    _ruleType: 'RecurringFxRule' as const,
    onItemPress: () =>
      NavigationService.navigateWithParams(Routes.ForeignExchangeRecurringOrderDetail, {
        navAnimation: NavigationAnimation.FromSide,
        id: order.id,
      }),
  }));
  return { recurringOrders, ...query };
}
