import './texts';
import type { FxValidationStatus } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';

const REASONS: Partial<Record<FxValidationStatus, TextKey>> = {
  INSUFFICIENT_BALANCE: 'accounts.fx.failure.balance',
  MAINTENANCE: 'accounts.fx.failure.maintenance',
  DETAILS_UNCONFIRMED: 'accounts.fx.failure.details',
  ACCOUNT_NOT_USABLE: 'accounts.fx.failure.account',
  INVALID_AMOUNT: 'accounts.fx.failure.amount',
  BELOW_MINIMUM: 'accounts.fx.failure.amount',
  ABOVE_MAXIMUM: 'accounts.fx.failure.amount',
};

/** Why an exchange that runs by itself was not made. */
export function useFailureReason(obstacle: FxValidationStatus | null | undefined): string | undefined {
  const t = useTranslation();
  const reason = obstacle && REASONS[obstacle];
  return reason ? t(reason) : undefined;
}
