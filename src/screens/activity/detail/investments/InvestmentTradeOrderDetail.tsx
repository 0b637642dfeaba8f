import '#/domain/activities/detail/texts';
import '#/domain/activities/statuses/tradingStatusTexts';
import './texts';
import { InvestmentOrderTerm } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { type ActivityButton, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useAccountRow } from '#/domain/activities/detail/infoRows';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { getSharesQuantityLabel, hasEndedInPart, hasTraded } from '#/domain/activities/records/investments/orderLabels';
import { useInvestmentOrder } from '#/domain/activities/records/investments/useInvestmentOrder';
import {
  getInvestmentStockOrderStatusDescription,
  getInvestmentStockOrderStatusText,
} from '#/domain/activities/statuses/tradingStatuses';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { OrderType } from '#/domain/investments/orders/orders';
import { useOrderModificationFeatureFlag } from '#/domain/investments/orders/useOrderModificationFeatureFlag';
import { CancelOrderFrame } from '../../orders/CancelOrderFrame';
import { cancelInvestmentOrder } from '../../orders/cancelOrder';
import { useCancelOrderConfirmItems } from '../../orders/useCancelOrderConfirmItems';
import { useOrderCancellation } from '../../orders/useOrderCancellation';
import { AmountWithSharePrice, DigitalAssetAmountWithPrice } from './amountHeaders';
import { useOrderSideHeaderPillProps } from './orderTexts';
import { OPEN_ORDER_STATUSES, useOrderRows } from './useOrderRows';

/** An order of a stock or a virtual asset, which can be changed and cancelled here while it is open. */
export function InvestmentTradeOrderDetail({ data }: RecordProps<'ActivityInvestmentOrder'>) {
  const t = useTranslation();
  const { investmentOrder: order } = data;
  const { id, ric, status, orderType, orderDirection, sharesQuantity, unexecutedQuantity, currency, instrument } =
    order;
  const { asset, name, price, priceDecimalPlaces } = useInvestmentOrder(order);
  const canModify = useOrderModificationFeatureFlag();
  const cancellation = useOrderCancellation(cancelInvestmentOrder);
  const common = useCommonActivityData(data);
  const isOpen = OPEN_ORDER_STATUSES.includes(status);
  const isMarketOrder = orderType === OrderType.Market;
  const shownQuantity = getSharesQuantityLabel({
    status: data.status,
    orderSharesQuantity: sharesQuantity,
    orderExecutedSharesQuantity: order.executedQuantity,
  });

  const confirmItems = useCancelOrderConfirmItems({
    orderDirection,
    name,
    baseAsset: asset ?? formatStockTitle(ric),
    orderType,
    sharesQuantity: unexecutedQuantity,
    currencyCode: currency,
    unit: asset ?? getShareUnit(t, unexecutedQuantity),
    product: asset ? 'crypto' : 'stock',
  });

  const openProduct = () =>
    asset
      ? NavigationService.navigateWithParams(Routes.InvestmentsVADetailsScreen, { ric })
      : NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric });
  const change = () =>
    NavigationService.navigateWithParams(Routes.InvestmentsTradeScreen, {
      ric,
      tradeDirection: orderDirection,
      editModeParams: {
        orderId: id,
        unexecutedQuantity,
        priceLimit: price,
        orderTerm: order.orderTerm,
        expiryDate: order.orderTerm === InvestmentOrderTerm.Gtd ? order.expiryDate : undefined,
      },
    });

  const buttons: (ActivityButton | undefined)[] = [
    isOpen && canModify && !isMarketOrder && !asset
      ? { label: t('transactions.activityDetail.investmentTradeOrder.cta.change'), icon: 'edit', onPress: change }
      : undefined,
    isOpen
      ? {
          label: t('transactions.activityDetail.investmentTradeOrder.cta.cancel'),
          icon: 'dismiss',
          onPress: cancellation.confirmation.show,
        }
      : undefined,
    {
      label: t('transactions.activityDetail.investmentTradeOrder.cta.viewProduct'),
      icon: 'investments',
      onPress: openProduct,
    },
  ];

  return (
    <CancelOrderFrame
      cancellation={cancellation}
      keyValueItems={confirmItems}
      onConfirm={() => cancellation.submission.submit({ orderId: id })}
    >
      <ActivityView
        buttons={buttons}
        activityData={{
          ...common,
          icon: {
            iconComponent: <StockCompanyLogo ticker={instrument.ticker} size="LG" />,
            backgroundColor: Colors.Primary.white,
          },
          headerTitle: t('investments.va.nameAndSymbol', { name, symbol: asset ?? formatStockTitle(ric) }),
          pill: useOrderSideHeaderPillProps(orderDirection),
          amountComponentProps: undefined,
          amountDescription: asset ? (
            <DigitalAssetAmountWithPrice
              orderType={orderType}
              quantity={shownQuantity}
              asset={asset}
              price={price}
              currency={currency}
            />
          ) : (
            <AmountWithSharePrice
              sharesQuantity={shownQuantity}
              sharePrice={price}
              currency={currency}
              isMarketOrder={isMarketOrder && !hasTraded(status, order.executedQuantity)}
              stockPriceDecimalPlace={priceDecimalPlaces}
            />
          ),
          statusTitle: t(getInvestmentStockOrderStatusText(status)),
          statusDescription: t(
            hasEndedInPart(status, order.executedQuantity)
              ? 'transactions.activityStatus.investmentStockOrder.endedInPart.description'
              : getInvestmentStockOrderStatusDescription(status),
          ),
          infoRows: [...useOrderRows(order), [useAccountRow(data)]],
        }}
      />
    </CancelOrderFrame>
  );
}
