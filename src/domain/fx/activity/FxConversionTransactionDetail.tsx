import '#/domain/activities/detail/texts';
import '#/domain/activities/records/texts';
import '../flow/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActivityStatus, ConversionTransactionType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import type { ActivityButton, ActivityData } from '#/domain/activities/detail/ActivityData';
import { getIconProps, getUnsignedAmount } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { getReferenceRow } from '#/domain/activities/detail/infoRows';
import { useGetFxActivityStatusDescription } from '#/domain/activities/detail/statusDescriptions';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import type { ActivityAccount } from '#/domain/activities/records/accountNames';
import type { RowPill } from '#/domain/activities/records/eligibility';
import { getActivityStatusText } from '#/domain/activities/statuses/activityStatuses';
import { CurrencyRate } from '../rates/CurrencyRate';
import { writeRate } from '../rates/useRateInfo';
import { useAccountName } from './useAccountName';

type FxExecution = {
  timestamp: string | null;
  category: string;
  status: ActivityStatus;
  orderId?: string | null;
  referenceNumber?: string;
  buyAccountId: string | undefined;
  buyCurrency: string;
  buyAmount: number;
  sellAccountId: string | undefined;
  sellCurrency: string;
  sellAmount: number;
  fxRate: number;
  /** Part of what was sold. */
  feeAmount?: number | null;
  failureReason?: string;
  fromAccount?: ActivityAccount;
  toAccount?: ActivityAccount;
};

export function FxConversionTransactionDetail({ data }: RecordProps<'ActivityFxConversionTransaction'>) {
  const execution = {
    ...data,
    buyAmount: data.amount,
    buyAccountId: data.toAccount?.id,
    sellAccountId: data.fromAccount?.id,
  };
  return data.conversionTransactionType === ConversionTransactionType.RecurringOrder ? (
    <FxRecurringExecutionDetailComponent {...execution} />
  ) : (
    <ExchangeTransactionDetail execution={execution} />
  );
}

export function FxRecurringExecutionDetailComponent({
  showViewOrderButton = true,
  ...execution
}: FxExecution & { showViewOrderButton?: boolean }) {
  const t = useTranslation();
  const { orderId } = execution;
  const viewOrder = (id: string): ActivityButton => ({
    label: t('accounts.fx.recurringOrder.activity.viewOrder'),
    icon: 'recurringPayment',
    onPress: () => NavigationService.navigateWithParams(Routes.ForeignExchangeRecurringOrderDetail, { id }),
  });

  return (
    <ExchangeTransactionDetail
      execution={execution}
      pill={{ text: t('transactions.activityList.exchange.recurring'), type: PillType.FREQUENCY }}
      button={showViewOrderButton && orderId ? viewOrder(orderId) : undefined}
    />
  );
}

function ExchangeTransactionDetail({
  execution,
  pill,
  button,
}: {
  execution: FxExecution;
  pill?: RowPill;
  button?: ActivityButton;
}) {
  const t = useTranslation();
  const { timestamp, category, status, buyCurrency, buyAmount, sellCurrency, sellAmount, fxRate, referenceNumber } =
    execution;
  const drawer = useIsVisible();
  const from = useAccountName(execution.sellAccountId, sellCurrency, execution.fromAccount);
  const to = useAccountName(execution.buyAccountId, buyCurrency, execution.toAccount);
  const getFxActivityStatusDescription = useGetFxActivityStatusDescription();
  const isMade = status === ActivityStatus.Completed;
  if (from.isLoading || to.isLoading) return <FullscreenLoadingWheel withNavbar />;

  const activityData: ActivityData = {
    timestamp,
    category,
    pill,
    title: t('transactions.activityDetail.general.defaultTitle'),
    headerTitle: t('transactions.activityList.exchange.title', { from: sellCurrency, to: buyCurrency }),
    icon: getIconProps({ category, currency: buyCurrency }),
    amountComponentProps: getUnsignedAmount({ amount: buyAmount, currencyCode: buyCurrency, status }),
    statusTitle: t(getActivityStatusText(status)),
    statusDescription: getFxActivityStatusDescription(status),
    failureReason: execution.failureReason,
    infoRows: [
      [
        {
          label: t(`transactions.activityDetail.fields.${isMade ? 'sold' : 'sell'}`),
          value: amountWithCurrency(sellAmount, sellCurrency),
        },
        { label: t('payment.field.from'), value: from.name },
        execution.feeAmount
          ? { label: t('payment.fx.info.fee'), value: amountWithCurrency(execution.feeAmount, sellCurrency) }
          : undefined,
      ],
      [
        {
          label: t(`transactions.activityDetail.fields.${isMade ? 'bought' : 'buy'}`),
          value: amountWithCurrency(buyAmount, buyCurrency),
        },
        { label: t('payment.field.to'), value: to.name },
      ],
      [
        {
          label: t('payment.fx.info.rate'),
          value: writeRate({ buyCurrency, sellCurrency, rate: fxRate }),
          onPressValue: drawer.show,
        },
        referenceNumber ? getReferenceRow(t, referenceNumber) : undefined,
      ],
    ],
  };

  return (
    <>
      <ActivityView activityData={activityData} buttons={[button]} />
      <ScrollViewDrawer isVisible={drawer.isVisible} onDismiss={drawer.hide} title={t('payment.fx.info.rate')}>
        <CurrencyRate buyCurrency={buyCurrency} sellCurrency={sellCurrency} rate={fxRate} />
      </ScrollViewDrawer>
    </>
  );
}
