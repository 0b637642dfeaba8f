/*
 * Reads the eligible purchases page by page and joins the pages into one list. The caller gets the
 * query's status, the data so far and a fetchMore that can be called freely, since it returns
 * early when there is nothing to do.
 */
import { useState } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useLocale } from '#/core/texts/useLocale';
import { useEligiblePurchasesQuery } from './splitPurchase.generated';

/** `startWith`: the reference number of a purchase that must be on the first page. */
export function useEligiblePurchases(startWith?: string) {
  const locale = useLocale();
  const query = useEligiblePurchasesQuery({ variables: { input: { startWith }, locale }, fetchPolicy: 'no-cache' });
  const { data, ...status } = useQueryState(query, (answer) => answer.eligiblePurchases);
  const [isFetchingMore, setIsFetchingMore] = useState(false);

  function fetchMore() {
    // With 20 of 45 purchases loaded, the next request has offset 20; at 45 of 45 nothing is sent.
    if (!data || isFetchingMore || data.items.length >= data.totalCount) return;
    setIsFetchingMore(true);
    // Apollo merges these variables over the first ones: locale carries over, but `input` is
    // replaced whole, so startWith must be repeated.
    query
      .fetchMore({
        variables: { input: { startWith, offset: data.items.length } },
        updateQuery({ eligiblePurchases: { items } }, { fetchMoreResult: { eligiblePurchases: page } }) {
          // A new purchase pushes a known one onto the next page.
          const fresh = page.items.filter((item) => items.every((known) => known.transactionId !== item.transactionId));
          return { eligiblePurchases: { ...page, items: [...items, ...fresh] } };
        },
      })
      .catch((error: unknown) => Logger.warn(error, {}, { squad: Squad.LENDING, journey: Journey.SPLIT_PURCHASE }))
      .finally(() => setIsFetchingMore(false));
  }

  return { ...status, data, fetchMore, isFetchingMore };
}

export type EligiblePurchases = ReturnType<typeof useEligiblePurchases>;
