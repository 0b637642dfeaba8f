import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CurrencyToCurrency } from '#/components/cornerIcon/CurrencyToCurrency';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActivityStatus, RecurringFxOrderExecutionStatus } from '#/core/graphql/schema.generated';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { PillType } from '#/designKit/pill/Pill';
import { getCategoryTransactionIcon } from '#/domain/activities/rows/ActivityIcon';
import { ActivityListItemView } from '#/domain/activities/rows/ActivityListItemView';
import { newestFirst } from '#/domain/fx/recurringOrders/newestFirst';
import type {
  RecurringExecutionFragment,
  RecurringOrderDetailsFragment,
} from '#/domain/fx/recurringOrders/recurringOrders.generated';
import type { OrderTexts } from './useOrderTexts';

type OrderOfExecution = Pick<
  RecurringOrderDetailsFragment,
  'fromAccountId' | 'toAccountId' | 'buyCurrency' | 'sellCurrency'
> &
  Pick<OrderTexts, 'orderFrequency' | 'frequencyType' | 'orderExpiry'>;

const STATUSES: { [status: string]: ActivityStatus | undefined } = {
  [RecurringFxOrderExecutionStatus.Successful]: ActivityStatus.Completed,
  [RecurringFxOrderExecutionStatus.Failed]: ActivityStatus.Failed,
};

export function toExecutionRow(
  { fxOrderId, createdAt, executionStatus, errorType, ...figures }: RecurringExecutionFragment,
  order: OrderOfExecution,
) {
  return {
    ...figures,
    ...order,
    orderId: fxOrderId,
    timestamp: createdAt,
    // One that is newer than the app isn't a failure, which the customer would make up for.
    status: STATUSES[executionStatus] ?? ActivityStatus.Processing,
    errorType: errorType ?? undefined,
  };
}

export type ExecutionRow = ReturnType<typeof toExecutionRow>;

export function ExecutionList({
  executions,
  ...order
}: OrderOfExecution & { executions: readonly RecurringExecutionFragment[] }) {
  return (
    <NonScrollableList
      data={newestFirst(executions).map((execution) => toExecutionRow(execution, order))}
      keyExtractor={({ item }) => item.id}
      renderItem={({ item }) => <ExecutionListItem {...item} />}
    />
  );
}

function ExecutionListItem(row: ExecutionRow) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const hasFailed = row.status === ActivityStatus.Failed;
  return (
    <ActivityListItemView<'ForeignExchangeRecurringExecutionDetail'>
      id={row.id}
      icon={getCategoryTransactionIcon('CurrencyConversion')}
      title={<CurrencyToCurrency fromCurrency={row.sellCurrency} toCurrency={row.buyCurrency} showText={false} />}
      timeInfo={dates.getLocalisedFormat('dayMonthYear', row.timestamp)}
      rightProps={{
        amount: row.buyAmount,
        currency: row.buyCurrency,
        showAmountColor: false,
        subTitle: hasFailed
          ? t('accounts.fx.recurringOrder.activity.unsuccessful')
          : amountWithCurrency(-row.sellAmount, row.sellCurrency),
        isDisabled: hasFailed,
        pill: { type: PillType.FREQUENCY, text: row.frequencyType },
      }}
      customNavigationParams={[Routes.ForeignExchangeRecurringExecutionDetail, { data: row }]}
    />
  );
}
