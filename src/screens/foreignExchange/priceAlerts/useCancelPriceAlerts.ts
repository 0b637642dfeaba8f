import { AppError } from '#/core/errors/AppError';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { ForeignExchangeErrorCodes } from '#/domain/fx/ForeignExchangeErrors';
import { useCancelPriceAlertMutation } from './priceAlerts.generated';
import { readPriceAlerts } from './readPriceAlerts';

export function useCancelPriceAlerts(alertIds: readonly string[]) {
  const [cancel] = useCancelPriceAlertMutation({
    // Gone at once from every page, and makes room for another, however late the list is read again.
    update(cache, { data }, { variables }) {
      const alert = cache.identify({ __typename: 'FxPriceAlert', id: variables?.alertId });
      if (data?.cancelPriceAlert) cache.evict({ id: alert });
    },
  });

  async function cancelOne(alertId: string) {
    const { data } = await repeatIfUnanswered(() => cancel({ variables: { alertId } }));
    if (!data?.cancelPriceAlert) throw new AppError(ForeignExchangeErrorCodes.generic);
  }

  /** Rejects with the first failure, but only once every request has ended, so that the list is read after all. */
  async function cancelPriceAlerts(): Promise<void> {
    if (alertIds.length === 0) return;
    const removals = alertIds.map(cancelOne);
    await Promise.allSettled(removals);
    void readPriceAlerts();
    await Promise.all(removals);
  }

  return { cancelPriceAlerts };
}
