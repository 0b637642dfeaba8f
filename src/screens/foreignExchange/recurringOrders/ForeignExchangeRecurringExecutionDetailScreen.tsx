import './texts';
import { ActivityStatus, type FxValidationStatus } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { FxRecurringExecutionDetailComponent } from '#/domain/fx/activity/FxConversionTransactionDetail';

const REASONS: Partial<Record<FxValidationStatus, TextKey>> = {
  INSUFFICIENT_BALANCE: 'accounts.fx.recurringOrder.failure.balance',
  MAINTENANCE: 'accounts.fx.recurringOrder.failure.maintenance',
};

export function ForeignExchangeRecurringExecutionDetailScreen({
  route,
}: ScreenProps<'ForeignExchangeRecurringExecutionDetail'>) {
  const { data } = route.params;
  const t = useTranslation();
  const reason = data.errorType && REASONS[data.errorType];
  return (
    <FxRecurringExecutionDetailComponent
      {...data}
      buyAccountId={data.toAccountId}
      sellAccountId={data.fromAccountId}
      status={data.isSuccessExecution ? ActivityStatus.Completed : ActivityStatus.Failed}
      failureReason={reason && t(reason)}
      category="CurrencyConversion"
      showViewOrderButton={false}
    />
  );
}
