import '#/domain/activities/detail/texts';
import '#/domain/activities/statuses/fundStatusTexts';
import '#/domain/investments/orders/orderTexts';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { amountWithCurrency, NO_BREAK_SPACE } from '#/components/numbers/money';
import { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { type ActivityButton, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useAccountRow } from '#/domain/activities/detail/infoRows';
import type { ActivityOf, RecordProps } from '#/domain/activities/records/ActivityRecord';
import { getIsFailed } from '#/domain/activities/records/activityAmounts';
import { getMutualFundAmountComponentProps } from '#/domain/activities/records/investments/fundLabels';
import { useFundDividendTitle } from '#/domain/activities/rows/investments/fundRows';
import { FundProductLogo } from '#/domain/activities/rows/investments/icons';
import {
  getMutualFundTradeOrderStatusDescription,
  getMutualFundTradeOrderStatusText,
} from '#/domain/activities/statuses/fundStatuses';
import { formatNAV, formatQuantity } from '#/domain/funds/fundFigures';
import { useFundInfoTranslation } from '#/domain/funds/useFundInfoTranslation';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import { CancelOrderFrame } from '../../orders/CancelOrderFrame';
import { cancelFundOrder } from '../../orders/cancelOrder';
import { useOrderCancellation } from '../../orders/useOrderCancellation';
import { SimpleDetail } from '../bank/SimpleDetail';
import {
  getFundActivityInstruction,
  getFundInstructionText,
  useIsFundOrderCancellable,
  useOrderScheduleInfoRows,
  useRowMoreInfo,
} from './fundOrder';
import { useOrderSideHeaderPillProps } from './orderTexts';

type FundOrder = ActivityOf<'ActivityMutualFundOrder'>;

/** Until the fund has its price, a purchase has an amount to spend, and a sale only an estimate. */
function getValueLabel({ price, side }: FundOrder['mutualFundTransaction']['order']) {
  if (price) return 'tradedValue';
  return side === MutualFundOrderSide.Buy ? 'orderValue' : 'estimatedValue';
}

function useFundOrderRows({ mutualFundTransaction, amount, currencyCode }: FundOrder): InfoRowProps[][] {
  const t = useTranslation();
  const translateShareClass = useShareClassTranslation(Journey.TRANSACTION_DETAILS);
  const { order, product } = mutualFundTransaction;
  const instruction = getFundActivityInstruction(order.side, order.triggeredType);

  return [
    [
      {
        label: t('transactions.activityDetail.mutualFundTradeOrder.fields.instruction'),
        value: t(getFundInstructionText(instruction)),
      },
      { label: t('transactions.activityDetail.mutualFundTradeOrder.fields.isin'), value: product.isin },
      {
        label: t('transactions.activityDetail.mutualFundTradeOrder.fields.shareClass'),
        value: translateShareClass(product.shareClass, product.currency),
      },
    ],
    [
      {
        label: t(`transactions.activityDetail.mutualFundTradeOrder.fields.${getValueLabel(order)}`),
        value: amountWithCurrency(amount, currencyCode),
      },
      {
        label: t('transactions.activityDetail.mutualFundTradeOrder.fields.fee'),
        value: order.fee ? amountWithCurrency(order.fee, currencyCode) : undefined,
      },
      {
        label: t('transactions.activityDetail.mutualFundTradeOrder.fields.units'),
        value: order.quantity ? formatQuantity(order.quantity) : undefined,
      },
      {
        label: t('transactions.activityDetail.mutualFundTradeOrder.fields.unitValue'),
        value: order.price ? `${formatNAV(order.price)}${NO_BREAK_SPACE}${currencyCode}` : undefined,
      },
    ],
  ];
}

export function useCancelTradeOrder({ id, status, mutualFundTransaction }: FundOrder) {
  const t = useTranslation();
  const cancellation = useOrderCancellation(cancelFundOrder);
  const isCancellable = useIsFundOrderCancellable(status, mutualFundTransaction.order.orderCutOffTime);
  const cancelButtonProps: ActivityButton | undefined = isCancellable
    ? {
        label: t('transactions.activityDetail.mutualFundTradeOrder.cta.cancel'),
        icon: 'dismiss',
        onPress: cancellation.confirmation.show,
      }
    : undefined;
  return {
    isCancellable,
    cancelButtonProps,
    cancellation,
    handleConfirmCancelOrder: () => cancellation.submission.submit({ activityId: id }),
  };
}

export function FundTransactionDetail({ data }: RecordProps<'ActivityMutualFundOrder'>) {
  const t = useTranslation();
  const { status } = data;
  const { order, product } = data.mutualFundTransaction;
  const { translateFundName } = useFundInfoTranslation({ fundDetails: product, journey: Journey.TRANSACTION_DETAILS });
  const { moreInfoText, moreInfoModal, onShowMoreInfo } = useRowMoreInfo();
  const { cancelButtonProps, cancellation, handleConfirmCancelOrder } = useCancelTradeOrder(data);
  const {
    amount,
    currency = '',
    amountFormatter,
    showAmountSign,
    showAmountColor,
  } = getMutualFundAmountComponentProps(data, t);
  const common = useCommonActivityData(data);
  const [facts = [], figures = []] = useFundOrderRows(data);
  const schedule = useOrderScheduleInfoRows({ ...order, placementDate: order.placementTime }, onShowMoreInfo);

  const viewFund: ActivityButton = {
    label: t('transactions.activityDetail.mutualFundTradeOrder.cta.viewFund'),
    icon: 'investmentFunds',
    onPress: () => NavigationService.navigateWithParams(Routes.MutualFundDetails, { isin: product.isin }),
  };
  const confirmItems = [
    { label: t('transactions.activityDetail.mutualFundTradeOrder.fields.fund'), value: translateFundName() },
    ...facts,
    ...figures,
  ].flatMap(({ label, value }) =>
    typeof value === 'string' ? [{ keyTitle: label ?? '', value, multipleLines: true }] : [],
  );

  return (
    <CancelOrderFrame cancellation={cancellation} keyValueItems={confirmItems} onConfirm={handleConfirmCancelOrder}>
      <ActivityView
        buttons={[cancelButtonProps, viewFund]}
        activityData={{
          ...common,
          icon: {
            iconComponent: <FundProductLogo isin={product.isin} size="LG" />,
            backgroundColor: Colors.Primary.white,
          },
          headerTitle: translateFundName(),
          pill: useOrderSideHeaderPillProps(order.side),
          amountComponentProps: {
            ...common.amountComponentProps,
            amount: amount ?? 0,
            currencyLabel: currency,
            amountFormatter,
            ...(showAmountSign && { signType: showAmountSign, showColor: showAmountColor }),
          },
          statusTitle: t(getMutualFundTradeOrderStatusText(status)),
          statusDescription: t(getMutualFundTradeOrderStatusDescription(status)),
          // What was cancelled or refused is never carried out.
          infoRows: [facts, figures, getIsFailed(status) ? [] : schedule, [useAccountRow(data)]],
        }}
      />
      <MoreInfoDrawer
        isVisible={moreInfoModal.isVisible}
        onDismiss={moreInfoModal.hide}
        title={t(moreInfoText.titleKey)}
        infoText={t(moreInfoText.descriptionKey)}
      />
    </CancelOrderFrame>
  );
}

export function FundDividendDetail({ data }: RecordProps<'ActivityMutualFundDividend'>) {
  const t = useTranslation();
  return (
    <SimpleDetail
      data={data}
      headerTitle={useFundDividendTitle(data)}
      statusDescription={t(getMutualFundTradeOrderStatusDescription(data.status, true))}
    />
  );
}
