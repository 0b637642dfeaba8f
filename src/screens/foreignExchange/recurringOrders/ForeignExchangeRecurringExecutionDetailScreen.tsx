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
      failureReason={useFailureReason(data.errorType)}
      category="CurrencyConversion"
      showViewOrderButton={false}
    />
  );
}
