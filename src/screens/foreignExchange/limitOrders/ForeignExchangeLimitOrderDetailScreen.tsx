import './texts';
import '#/domain/fx/pickers/texts';
import '../result/texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { FxLimitOrderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { ActivityData } from '#/domain/activities/detail/ActivityData';
import { getIconProps } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import {
  getFxLimitOrderStatusDescription,
  getFxLimitOrderStatusText,
} from '#/domain/activities/statuses/fxOrderStatuses';
import { useSideAccount } from '#/domain/fx/pickers/useSideAccount';
import { useFailureReason } from '../result/useFailureReason';
import { CancellationModal, CancellationReceivedModal } from './cancellationModals';
import { useOrderLabels } from './LimitOrderFacts';
import type { LimitOrderFragment } from './limitOrders.generated';
import { useCancelLimitOrderMutation, useGetLimitOrderQuery } from './limitOrders.generated';

const ENDED_WITHOUT_EXCHANGE: readonly FxLimitOrderStatus[] = [
  FxLimitOrderStatus.Cancelled,
  FxLimitOrderStatus.Expired,
  FxLimitOrderStatus.OnError,
];

export function ForeignExchangeLimitOrderDetailScreen({ route }: ScreenProps<'ForeignExchangeLimitOrderDetail'>) {
  const { id } = route.params;
  const { data, previousData, loading, refetch } = useGetLimitOrderQuery({
    variables: { orderId: id },
    fetchPolicy: 'cache-and-network',
  });
  // The order is read again after a cancellation, which must not take the page and its sheets away.
  const order = (data ?? previousData)?.fxLimitOrder;

  if (order?.id === id) return <ForeignExchangeLimitOrderDetailScreenComponent order={order} />;
  return loading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
}

function ForeignExchangeLimitOrderDetailScreenComponent({ order }: { order: LimitOrderFragment }) {
  const { id, status, buyCurrency, sellCurrency, activityId } = order;
  const t = useTranslation();
  const labels = useOrderLabels(order);
  const from = useSideAccount({ id: order.fromAccountId, currency: sellCurrency });
  const to = useSideAccount({ id: order.toAccountId, currency: buyCurrency });
  const cancellation = useIsVisible();
  const received = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [cancel, { loading: isCancelling }] = useCancelLimitOrderMutation();

  function onCancelled() {
    invalidateCacheAndRefetchQueries(['fxLimitOrders']);
    cancellation.hide();
    received.show();
  }

  function onFailed() {
    // The order may have been executed, and the page beneath says so.
    cancellation.hide();
    openErrorAlert({
      title: t('accounts.fx.targetPrice.cancelOrder.error.title'),
      description: t('accounts.fx.targetPrice.cancelOrder.error.description'),
    });
  }

  const onCancelOrder = () =>
    repeatIfUnanswered(() => cancel({ variables: { orderId: id } }))
      .then(({ data }) => (data?.cancelLimitOrder ? onCancelled() : onFailed()), onFailed)
      .finally(() => invalidateCacheAndRefetchQueries(['fxLimitOrder']));

  const activityData: ActivityData = {
    timestamp: order.createdAt,
    title: t('accounts.fx.targetPrice.orderType.label'),
    headerTitle: t('accounts.fx.targetPrice.detail.title', { from: sellCurrency, to: buyCurrency }),
    icon: getIconProps({ category: 'CurrencyConversion', currency: buyCurrency }),
    amountComponentProps: {
      amount: order.buyAmount,
      currencyLabel: buyCurrency,
      isDisabled: ENDED_WITHOUT_EXCHANGE.includes(status),
    },
    statusTitle: t(getFxLimitOrderStatusText(status)),
    statusDescription: t(getFxLimitOrderStatusDescription(status)),
    failureReason: useFailureReason(order.failureReason),
    infoRows: [
      [
        { label: t('accounts.fx.targetPrice.price'), value: labels.targetPriceLabel },
        {
          label: t('accounts.fx.recurringOrder.detail.fields.orderExpiry'),
          // What has ended for another reason never reaches that day.
          value:
            status === FxLimitOrderStatus.Active || status === FxLimitOrderStatus.Expired
              ? labels.orderExpiryLabel
              : undefined,
        },
      ],
      [
        { label: t('accounts.fx.exchange.sell'), value: labels.sold },
        { label: t('accounts.fx.result.from'), value: from.name },
      ],
      [
        { label: t('accounts.fx.exchange.buy'), value: labels.bought },
        { label: t('accounts.fx.result.to'), value: to.name },
      ],
    ],
  };

  return (
    <>
      <ActivityView
        activityData={activityData}
        buttons={[
          status === FxLimitOrderStatus.Active
            ? { label: t('accounts.fx.targetPrice.cancelOrder'), icon: 'close', onPress: cancellation.show }
            : undefined,
          activityId
            ? {
                label: t('accounts.fx.targetPrice.detail.viewExchange'),
                icon: 'switch',
                onPress: () => NavigationService.navigateWithParams(Routes.ActivityDetail, { activityId }),
              }
            : undefined,
        ]}
      />
      <CancellationModal
        {...labels}
        {...{ sellCurrency, buyCurrency }}
        isVisible={cancellation.isVisible}
        isLoading={isCancelling}
        onConfirm={onCancelOrder}
        onClose={cancellation.hide}
      />
      <CancellationReceivedModal isVisible={received.isVisible} onClose={received.hide} />
      {errorAlert}
    </>
  );
}
