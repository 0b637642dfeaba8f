import type { ApolloCache, StoreObject } from '@apollo/client';
import type { CachedField } from './schema.generated';

// What the customer has just saved or removed shows on every page at once, however late its list is read again.

type Lists = Record<string, readonly StoreObject[]>;

export function forget(cache: ApolloCache, record: { __typename: string; id: string }) {
  cache.evict({ id: cache.identify(record) });
}

export function leaveOut(cache: ApolloCache, list: CachedField, id: string | undefined, key = 'id') {
  cache.modify<Lists>({
    fields: { [list]: (known, { readField }) => known.filter((entry) => readField(key, entry) !== id) },
  });
}

export function addToList(cache: ApolloCache, list: CachedField, saved: (StoreObject & { id: string }) | undefined) {
  if (!saved) return;
  cache.modify<Lists>({
    fields: {
      [list]: (known, { readField, toReference }) =>
        known.some((entry) => readField('id', entry) === saved.id) ? known : [...known, toReference(saved) ?? saved],
    },
  });
}
