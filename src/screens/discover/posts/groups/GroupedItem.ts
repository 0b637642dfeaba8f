/*
 * Describes what passes from the group's query to its lists. A section mixes posts and merchants
 * in one array, and a check on itemType narrows an entry to one of the two.
 */
import type { SelectedMerchant } from '../../merchants/formatMerchants';

export const ItemType = { featuredPost: 0, selectedMerchant: 1 } as const;
export type ItemType = (typeof ItemType)[keyof typeof ItemType];

export type GroupedPost = {
  itemType: typeof ItemType.featuredPost;
  id: string;
  title?: string | null;
  slug?: string | null;
  coverImageUrl?: string | null;
  /** Opens in place of the post. */
  deeplinkUrl?: string | null;
};

type GroupedMerchant = SelectedMerchant & { itemType: typeof ItemType.selectedMerchant; id: string };

export type GroupedItem = GroupedPost | GroupedMerchant;

export type GroupedSection = { id: string; title: string; description?: string | null; items?: readonly GroupedItem[] };

/**
 * Takes the list's wrapper around an entry, not the bare entry.
 */
export const keyExtractor = ({ item }: { item: { id: string } }) => item.id;
