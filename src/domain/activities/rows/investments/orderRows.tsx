/*
 * Builds the rows for stock and digital asset orders, IPO subscriptions and refunds, and stock
 * transfers out. An order gathers its figures into one line object, which a subtitle component
 * turns into text, struck through when the order failed without trading. Transfers count shares or
 * show a status where other rows show money. IPO rows set an icon and title and leave the rest to
 * RecordRow.
 */
import '../../records/investments/texts';
import '../../statuses/tradingStatusTexts';
import { addCommas } from '#/components/numbers/decimalText';
import { ActivityInvestmentOrderStatus, ActivityStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import type { RecordProps } from '../../records/ActivityRecord';
import { getIsFailed } from '../../records/activityAmounts';
import { getActivityShareUnit } from '../../records/investments/corporateActionLabels';
import {
  getInvestmentStockOrderShareQuantityPriceLabel,
  getInvestmentStockOrderStatusPillColor,
  getInvestmentStockTransactionTitle,
  hasTraded,
  INVEST_STOCK_ORDER_FAILED_STATUSES,
  type StockOrderLine,
  useInvestmentVAOrderQuantityPriceLabel,
  type VirtualAssetOrderLine,
} from '../../records/investments/orderLabels';
import { useInvestmentOrder } from '../../records/investments/useInvestmentOrder';
import {
  getInvestmentStockOrderStatusText,
  getInvestmentStockTransferOutGroupStatusText,
  getInvestmentStockTransferOutItemStatusText,
} from '../../statuses/tradingStatuses';
import { RecordRow } from '../RecordRow';
import { IPOIcon, IPORefundIcon, VAIcon } from './icons';

/** Struck through when the order came to nothing. */
function OrderSubtitle({
  text,
  order,
}: {
  text: string;
  /**
   * Asks for just the two fields needed to judge failure, so stock and digital asset lines both
   * fit.
   */
  order: Pick<StockOrderLine, 'orderStatus' | 'executedQuantity'>;
}) {
  const { orderStatus, executedQuantity } = order;
  // A failed status isn't enough by itself: if hasTraded says part of the order went through, the
  // text stays plain, because those shares did change hands.
  const hasFailed =
    INVEST_STOCK_ORDER_FAILED_STATUSES.includes(orderStatus) && !hasTraded(orderStatus, executedQuantity);
  return (
    <Text type="Label2LightGrey700" textAlign="right" textDecorationLine={hasFailed ? 'line-through' : undefined}>
      {text}
    </Text>
  );
}

/**
 * The props are the order line itself, spread into a plain function that needs `t` passed in. The
 * digital asset version gets its text from a hook instead.
 */
export function StockOrderSubtitle(order: StockOrderLine) {
  const t = useTranslation();
  return <OrderSubtitle text={getInvestmentStockOrderShareQuantityPriceLabel({ t, ...order })} order={order} />;
}

export function DigitalAssetSubtitle(order: VirtualAssetOrderLine) {
  return <OrderSubtitle text={useInvestmentVAOrderQuantityPriceLabel(order)} order={order} />;
}

export function InvestmentOrderListItem({ data }: RecordProps<'ActivityInvestmentOrder'>) {
  const t = useTranslation();
  const { investmentOrder: order } = data;
  // Whether `asset` is set decides both the icon and the subtitle: with it the order is drawn as a
  // digital asset, without it as a stock.
  const { asset, price, priceDecimalPlaces } = useInvestmentOrder(order);
  const { ric, status, orderDirection, orderType, sharesQuantity, executedQuantity, currency, instrument } = order;
  // Renames the order's fields to the names both subtitle components share: status becomes
  // orderStatus and sharesQuantity becomes quantity. What differs, the asset or the stock's price
  // decimals, is added where each subtitle is drawn.
  const line = { orderStatus: status, orderType, quantity: sharesQuantity, executedQuantity, price, currency };
  const isFilled = status === ActivityInvestmentOrderStatus.Filled;

  // Two statuses are at work here. The order's own status drives the pill and the strike-through,
  // while the activity's status, data.status, decides whether the row can be disabled. The
  // hasTraded check is the same one the subtitle makes, so a failed order that partly traded isn't
  // disabled either. A filled order shows no pill, and the plain label is cleared in all cases.
  return (
    <RecordRow
      data={data}
      icon={asset ? <VAIcon symbol={instrument.ticker} size="SM" /> : <StockCompanyLogo ticker={instrument.ticker} />}
      title={getInvestmentStockTransactionTitle(orderDirection, ric, t)}
      rightProps={{
        subTitle: asset ? (
          <DigitalAssetSubtitle {...line} asset={asset} />
        ) : (
          <StockOrderSubtitle {...line} stockPriceDecimalPlace={priceDecimalPlaces} />
        ),
        status: undefined,
        isDisabled: getIsFailed(data.status) && !hasTraded(status, executedQuantity),
        pill: isFilled
          ? undefined
          : {
              text: t(getInvestmentStockOrderStatusText(status)),
              type: getInvestmentStockOrderStatusPillColor(status),
            },
      }}
    />
  );
}

/**
 * The amount, currency and status label are RecordRow's defaults, as this row passes no
 * rightProps.
 */
export function IpoSubscriptionListItem({ data }: RecordProps<'ActivityInvestmentIpoSubscription'>) {
  const t = useTranslation();
  return (
    <RecordRow
      data={data}
      icon={<IPOIcon size="SM" theme="dark" />}
      title={t('transactions.activityList.investmentIPOSubscription.title', { stock: formatStockTitle(data.ric) })}
    />
  );
}

export function IpoRefundListItem({ data }: RecordProps<'ActivityInvestmentIpoRefund'>) {
  const t = useTranslation();
  return (
    <RecordRow
      data={data}
      icon={<IPORefundIcon size="SM" />}
      title={t('transactions.activityList.investmentIPORefund.title', { stock: formatStockTitle(data.ric) })}
    />
  );
}

/**
 * Shows one stock's transfer as a number of shares leaving, in place of the record's money amount.
 */
export function InvestmentStockTransferOutItemListItem({
  data,
}: RecordProps<'ActivityInvestmentStockTransferOutItem'>) {
  const t = useTranslation();
  const { transferStockItem, status } = data;
  // The quantity is subtracted from zero: 200 shares show as -200, and 0 stays 0 where a unary
  // minus would give -0. The share unit is chosen from the positive quantity. Setting the status
  // here makes a label appear even for Completed, for which RecordRow adds none.
  return (
    <RecordRow
      data={data}
      title={t('transactions.activityList.investmentStockTransferOutListItem.title', {
        stock: formatStockTitle(transferStockItem.ric),
      })}
      rightProps={{
        amount: 0 - transferStockItem.quantity,
        currency: getActivityShareUnit(
          t,
          'transactions.activityList.investmentStockTransferOut.shareUnit',
          transferStockItem.quantity,
        ),
        amountFormatter: addCommas,
        status: t(getInvestmentStockTransferOutItemStatusText(status)),
        isDisabled: getIsFailed(status),
      }}
    />
  );
}

/**
 * Any status not listed falls back to FAILED, unlike the basket row, where the fallback is
 * PROGRESS. A new status that isn't a failure needs its own entry here.
 */
const TRANSFER_PILLS: Partial<Record<ActivityStatus, PillType>> = {
  [ActivityStatus.Pending]: PillType.PROGRESS,
  [ActivityStatus.Completed]: PillType.POSITIVE,
};

/** No money moves, so its status stands in place of an amount. */
export function StockTransferOutGroupListItem({ data }: RecordProps<'ActivityInvestmentStockTransferOutGroup'>) {
  const t = useTranslation();
  const text = t(getInvestmentStockTransferOutGroupStatusText(data.status));
  // Both undefined keys are needed: leaving out `amount` would bring back the record's amount, and
  // leaving out `status` could show a label beside the pill. The pill appears for Completed too,
  // as POSITIVE.
  return (
    <RecordRow
      data={data}
      title={t('transactions.activityList.investmentStockTransferOutGroup.title', { broker: data.brokerName })}
      rightProps={{
        amount: undefined,
        status: undefined,
        pill: { text, type: TRANSFER_PILLS[data.status] ?? PillType.FAILED },
      }}
    />
  );
}
