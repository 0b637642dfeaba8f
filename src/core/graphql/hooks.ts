import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  useLazyQuery as useClientLazyQuery,
  useQuery as useClientQuery,
  useMutation,
  useSubscription,
} from '@apollo/client/react';
import { useState } from 'react';
import type * as Options from './hookOptions';
import { isPrefetched } from './prefetch';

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

/** A screen that wants a fresh answer takes the one that was fetched while its code was loading. */
export function useQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: Options.Query<Data, Variables>,
): WholeResult<Data, Variables> {
  const [hasFreshAnswer] = useState(() => isPrefetched(document, options?.variables));
  const chosen = hasFreshAnswer
    ? { ...options, ...TAKES_PREFETCHED, initialFetchPolicy: options?.fetchPolicy }
    : { ...options };
  return useClientQuery(document, chosen as useClientQuery.Options<Data, Variables>) as WholeResult<Data, Variables>;
}

/** Says `loading` while it runs, which under the client's default it would not. */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: Options.LazyQuery<Data, Variables>,
) {
  return useClientLazyQuery(document, { notifyOnNetworkStatusChange: true, ...options });
}
