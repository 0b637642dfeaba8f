import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery as useClientLazyQuery, useMutation, useQuery, useSubscription } from '@apollo/client/react';
import type * as Options from './hookOptions';

// The generated hooks are built on these.
export { useMutation, useQuery, useSubscription };

/** Says `loading` while it runs, which under the client's default it would not. */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: Options.LazyQuery<Data, Variables>,
) {
  return useClientLazyQuery(document, { notifyOnNetworkStatusChange: true, ...options });
}
