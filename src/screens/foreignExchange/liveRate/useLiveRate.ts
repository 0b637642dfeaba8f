/*
 * Reads the rate of one currency pair through one of two queries and polls it while it is shown.
 * Both query hooks are called on each render, as React requires, and `skip` leaves at most one of
 * them active. The current and the previous rate are handed out only if they belong to the pair
 * asked for.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useIsFxPricingV2Enabled } from '#/domain/fx/exchange/flags';
import { type LiveRateQuery, type LiveRateV2Query, useLiveRateQuery, useLiveRateV2Query } from './liveRate.generated';

const POLL_INTERVAL = 10_000;

type Options = {
  buyCurrency: CurrencyCode;
  sellCurrency: CurrencyCode;
  skip?: boolean;
  /** With the bank's margin in it, also for whoever pays a fee beside the rate. */
  includesMargin?: boolean;
};

/** Call it in the component that shows the rate, so that a tick redraws nothing else. Check `isLoading` first. */
export function useLiveRate({ buyCurrency, sellCurrency, skip = false, includesMargin = false }: Options) {
  // A rate with margin comes from the second query even when the flag is off.
  const isV2 = useIsFxPricingV2Enabled() || includesMargin;
  const isWanted = useIsShown() && !skip;
  const options = {
    variables: { filter: { buyCurrency, sellCurrency } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  } as const;
  const first = useLiveRateQuery({ ...options, skip: !isWanted || isV2 });
  const second = useLiveRateV2Query({ ...options, skip: !isWanted || !isV2 });
  const query = isV2 ? second : first;

  const hasError = query.error !== undefined || !query.data;
  const refetch = () => query.refetch().catch(() => undefined);
  // `hasError` is also true before the first data arrives, so polling starts only once there is a
  // rate to refresh.
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: skip || hasError });

  // After a change of currencies `previousData` can still hold the old pair, which must not pass
  // for the new one.
  function rateIn(data: Partial<LiveRateQuery & LiveRateV2Query> | undefined) {
    const [entry] = data?.liveRateV2 ?? data?.liveRate ?? [];
    return entry?.buyCurrency === buyCurrency && entry.sellCurrency === sellCurrency ? entry : undefined;
  }

  return {
    isLoading: query.loading,
    hasError,
    refetch,
    liveRate: rateIn(query.data),
    previousLiveRate: rateIn(query.previousData),
  };
}
