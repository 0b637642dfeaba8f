import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  useLazyQuery as useClientLazyQuery,
  useQuery as useClientQuery,
  useMutation,
  useSubscription,
} from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { GQLNetworkError } from '#/core/errors/GQLError';
import type * as Options from './hookOptions';
import { countUnansweredChanges, endOfRequests, isKnown, unansweredRenewals } from './knownAnswers';
import { isPrefetched } from './prefetch';
import { readBeside } from './readBeside';

type WholeResult<Data, Variables extends OperationVariables> = useClientQuery.Result<
  Data,
  Variables,
  'empty' | 'complete' | 'streaming'
>;

// The generated hooks are built on these.
export { useMutation, useSubscription };

const TAKES_PREFETCHED = {
  fetchPolicy: 'cache-first',
  // Other variables are another question, which is asked as the screen wants it.
  nextFetchPolicy: (current: string, { reason, initialFetchPolicy }: { reason: string; initialFetchPolicy: string }) =>
    reason === 'variables-changed' ? initialFetchPolicy : current,
};

/** The policies of answers that follow the cache. */
const FOLLOWS_CACHE: readonly unknown[] = [undefined, 'cache-and-network', 'network-only'];

const renewalsInPlace = new Set<() => void>();

/** For the page in front when a push or a link leads to it: nothing opens then, and what it shows may be older. */
export function renewPageInFront(): void {
  for (const renew of renewalsInPlace) renew();
}

/** Runs then, for a page that reads by code of its own. */
export function useRenewalInPlace(renew: () => unknown): void {
  const navigation = use(NavigationContext);
  const run = useEffectEvent(() => void (navigation?.isFocused() && renew()));
  useEffect(() => {
    const runInPlace = () => run();
    renewalsInPlace.add(runInPlace);
    return () => void renewalsInPlace.delete(runInPlace);
  }, []);
}

/**
 * What a screen takes from the cache is a first picture. The bank is asked again behind it, when the screen opens and
 * whenever it comes back to the front, unless nothing has changed since the answer. If that fails, the picture stays,
 * and is renewed once the bank can be reached. What the bank failed to answer is asked again on the way back too.
 * A screen that reads only as it opens does so once more when it comes back after a change without an answer.
 */
function useRenewal<Data, Variables extends OperationVariables>(
  { client, observable, variables }: WholeResult<Data, Variables>,
  { fetchPolicy, skip }: { fetchPolicy?: string; skip?: boolean } = {},
) {
  const navigation = use(NavigationContext);
  /** Says whether the picture may still be an older one. */
  const renew = useEffectEvent(async (isOpening: boolean) => {
    const { data, error } = observable.getCurrentResult();
    const isFailure = error !== undefined;
    if (isFailure ? isOpening : data === undefined || isKnown(observable)) return false;
    const answer = isFailure ? undefined : endOfRequests(observable);
    if (answer) {
      await answer;
      return !isKnown(observable);
    }
    await readBeside(client, observable);
    // The cache tells of no change where another answer had brought the same.
    if (isFailure && observable.getCurrentResult().error) await observable.reobserve();
    return false;
  });
  const isWanted = !skip && FOLLOWS_CACHE.includes(fetchPolicy);
  const isFirstPicture = fetchPolicy === undefined;
  useEffect(() => {
    if (!isWanted) return;
    let isOpen = true;
    let isOpening = true;
    async function ask() {
      unansweredRenewals.delete(ask);
      const isUnanswered = await renew(isOpening).catch((error: unknown) => error instanceof GQLNetworkError);
      if (isOpen && isUnanswered) unansweredRenewals.add(ask);
    }
    let unansweredChanges = countUnansweredChanges();
    function askIfUncertain() {
      if (unansweredChanges === countUnansweredChanges()) return;
      unansweredChanges = countUnansweredChanges();
      void ask();
    }
    const askInPlace = () => void (navigation?.isFocused() && ask());
    if (isFirstPicture) void ask();
    isOpening = false;
    const stopListening = navigation?.addListener('focus', isFirstPicture ? ask : askIfUncertain);
    renewalsInPlace.add(askInPlace);
    return () => {
      isOpen = false;
      unansweredRenewals.delete(ask);
      renewalsInPlace.delete(askInPlace);
      stopListening?.();
    };
  }, [isWanted, isFirstPicture, navigation, observable, variables]);
}

/**
 * A screen that names no `fetchPolicy` shows what is known at once, and then what has changed. One that wants a fresh
 * answer takes that which was fetched while its code was loading.
 */
export function useQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: Options.Query<Data, Variables>,
): WholeResult<Data, Variables> {
  const [hasFreshAnswer] = useState(() => isPrefetched(document, options?.variables));
  const chosen = hasFreshAnswer
    ? { ...options, ...TAKES_PREFETCHED, initialFetchPolicy: options?.fetchPolicy }
    : { ...options };
  const result = useClientQuery(document, chosen as useClientQuery.Options<Data, Variables>) as WholeResult<
    Data,
    Variables
  >;
  useRenewal(result, options);
  return result;
}

/** Says `loading` while it runs, which under the client's default it would not. */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: Options.LazyQuery<Data, Variables>,
) {
  return useClientLazyQuery(document, { notifyOnNetworkStatusChange: true, ...options });
}
