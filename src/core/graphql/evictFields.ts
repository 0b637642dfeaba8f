import { type ApolloCache, gql, type TypedDocumentNode } from '@apollo/client';
import type { CachedField } from './schema.generated';

const CACHED_CUSTOMER: TypedDocumentNode<{ customer: { __typename: 'Customer'; id: string } }> = gql`
  query CachedCustomer { customer { id } }
`;

/** Drops what the cache holds under these names, of the bank and of the customer. */
export function evictFields(cache: ApolloCache, fieldNames: readonly CachedField[]): void {
  const customer = cache.readQuery({ query: CACHED_CUSTOMER })?.customer;
  const id = customer && cache.identify(customer);
  for (const fieldName of fieldNames) {
    cache.evict({ fieldName });
    if (id) cache.evict({ id, fieldName });
  }
}
