import { ActivityStatus } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { FxRecurringExecutionDetailComponent } from '#/domain/fx/activity/FxConversionTransactionDetail';
import { useFailureReason } from '../result/useFailureReason';

export function ForeignExchangeRecurringExecutionDetailScreen({
  route,
}: ScreenProps<'ForeignExchangeRecurringExecutionDetail'>) {
  const { data } = route.params;
  return (
    <FxRecurringExecutionDetailComponent
      {...data}
      buyAccountId={data.toAccountId}
      sellAccountId={data.fromAccountId}
      status={data.isSuccessExecution ? ActivityStatus.Completed : ActivityStatus.Failed}
      failureReason={useFailureReason(data.errorType)}
      category="CurrencyConversion"
      showViewOrderButton={false}
    />
  );
}
