import type { WatchQueryFetchPolicy } from '@apollo/client';
import { Decimal } from 'decimal.js';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { getHKTNow } from '#/components/dates/hongKongTime';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import { useIsFxPricingV2Enabled } from '#/domain/fx/exchange/flags';
import { getPairName } from './getPairName';
import type { RateHistoryFragment } from './rates.generated';
import {
  HistoricalFxRatesDocument,
  HistoricalFxRatesV2Document,
  useHistoricalFxRatesQuery,
  useHistoricalFxRatesV2Query,
} from './rates.generated';

const WINDOW_IN_DAYS = 30;

/** The same all day, so that screens share their cached answers. */
export function useFxRatesFromTimestamp(): string {
  return useState(() => getHKTNow().subtract(WINDOW_IN_DAYS, 'day').endOf('day').toISOString())[0];
}

/** Writes one pair's history, and that of its inverse, as the answers to queries of their own. */
export function cacheHistoricalRate({
  enableV2,
  fromTimestamp,
  rate,
}: {
  enableV2: boolean;
  fromTimestamp: string;
  rate: RateHistoryFragment;
}) {
  const inverse = {
    ...rate,
    buyCurrency: rate.sellCurrency,
    sellCurrency: rate.buyCurrency,
    eodRates: rate.eodRates.map((entry) => ({ ...entry, rate: Decimal.div(1, entry.rate).toNumber() })),
  };
  for (const history of [rate, inverse]) {
    const { buyCurrency, sellCurrency } = history;
    const variables = { filter: { fromTimestamp, currencyPairs: [{ buyCurrency, sellCurrency }] } };
    const answer = { __typename: 'HistoricalFxRates' as const, rates: [history] };
    if (enableV2)
      apolloClient.writeQuery({ query: HistoricalFxRatesV2Document, variables, data: { historicalRatesV2: answer } });
    else apolloClient.writeQuery({ query: HistoricalFxRatesDocument, variables, data: { historicalRates: answer } });
  }
}

type Options = {
  currencyPairs?: SavedRate[];
  fromTimestamp: string;
  skip?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
  onQueryCompleted?: (rates: readonly RateHistoryFragment[]) => void;
};

export function useHistoricalFxRates({
  currencyPairs = [],
  fromTimestamp,
  skip = false,
  fetchPolicy,
  onQueryCompleted,
}: Options) {
  const enableV2 = useIsFxPricingV2Enabled();
  const options = { variables: { filter: { currencyPairs, fromTimestamp } }, fetchPolicy };
  const first = useQueryState(
    useHistoricalFxRatesQuery({ ...options, skip: skip || enableV2 }),
    (data) => data.historicalRates,
  );
  const second = useQueryState(
    useHistoricalFxRatesV2Query({ ...options, skip: skip || !enableV2 }),
    (data) => data.historicalRatesV2,
  );
  const { data: historicalRates, ...status } = enableV2 ? second : first;

  const complete = useEffectEvent(() => {
    const rates = historicalRates?.rates ?? [];
    if (onQueryCompleted) onQueryCompleted(rates);
    else if (rates[0]) cacheHistoricalRate({ enableV2, fromTimestamp, rate: rates[0] });
  });
  // Not for each change of the data: two screens of inverse pairs would keep seeding each other.
  const answered = status.isLoading ? undefined : historicalRates?.rates.map((rate) => getPairName(rate)).join();
  useEffect(() => {
    if (answered !== undefined) complete();
  }, [answered]);

  return { historicalRates, ...status };
}

export function useRateInfoHistory({ fetchPolicy, ...pair }: SavedRate & Pick<Options, 'fetchPolicy'>) {
  const dates = useDayjsi18n();
  const { historicalRates, ...status } = useHistoricalFxRates({
    currencyPairs: [pair],
    fromTimestamp: useFxRatesFromTimestamp(),
    fetchPolicy,
  });
  const rateInfoHistory = historicalRates?.rates[0]?.eodRates.map(({ rate, timestamp }) => ({
    rate,
    timestamp,
    formattedTimestamp: dates.getLocalisedFormat('dayMonthYear', timestamp),
  }));
  return { rateInfoHistory, ...status };
}
