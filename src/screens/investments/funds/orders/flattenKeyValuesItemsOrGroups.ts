import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';

type ItemOrGroup = KeyValueItemType | { readonly keyValues?: readonly KeyValueItemType[] };

const isGroup = (entry: ItemOrGroup): entry is { readonly keyValues?: readonly KeyValueItemType[] } =>
  !('keyTitle' in entry);

/** The rows of all groups, in their places among the single ones. */
export const flattenKeyValuesItemsOrGroups = (entries: readonly ItemOrGroup[]): KeyValueItemType[] =>
  entries.flatMap((entry) => (isGroup(entry) ? (entry.keyValues ?? []) : entry));
