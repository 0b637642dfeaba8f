import { AppError } from '#/core/errors/AppError';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { ForeignExchangeErrorCodes } from '#/domain/fx/ForeignExchangeErrors';
import { useCancelPriceAlertMutation } from './priceAlerts.generated';

export function useCancelPriceAlerts(alertIds: readonly string[]) {
  const [cancel] = useCancelPriceAlertMutation();

  async function cancelOne(alertId: string) {
    const { data } = await repeatIfUnanswered(() => cancel({ variables: { alertId } }));
    if (!data?.cancelPriceAlert) throw new AppError(ForeignExchangeErrorCodes.generic);
  }

  /** Rejects with the first failure, but only once every request has ended, so that the list is read after all. */
  async function cancelPriceAlerts(): Promise<void> {
    if (alertIds.length === 0) return;
    const removals = alertIds.map(cancelOne);
    await Promise.allSettled(removals);
    invalidateCacheAndRefetchQueries(['fxPriceAlerts']);
    await Promise.all(removals);
  }

  return { cancelPriceAlerts };
}
