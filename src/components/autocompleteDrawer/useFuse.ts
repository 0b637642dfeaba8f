/*
 * Holds at most one search, which has three states: none, with the full list given out; waiting,
 * with an empty one; and done, with the matches. Typing replaces the search, the effect fills in
 * the matches after a pause, and a new list or locale drops it.
 */
import Fuse from 'fuse.js';
import { useEffect, useMemo, useState } from 'react';
import { DEBOUNCE_TIME } from '#/components/hooks/DEBOUNCE_TIME';
import { useLocale } from '#/core/texts/useLocale';

/** From 0, which takes exact matches only, to 1, which takes anything. */
const FUZZY_THRESHOLD = 0.4;

type Options<Item> = {
  /** Keep the list's identity between renders: a new list ends the search. */
  items: readonly Item[];
  keys: readonly (keyof Item & string)[];
  maxFilteredListSize?: number;
  minInputLength?: number;
};

type Search<Item> = { text: string; items: readonly Item[]; locale: string; matches?: Item[] };

/** A search that forgives typing errors, best match first. */
export function useFuse<Item>({ items, keys, maxFilteredListSize, minInputLength = 0 }: Options<Item>) {
  const locale = useLocale();
  // Joined to a string, since a caller may write the keys as a new array on each render, which
  // would rebuild the index each time. A key must not contain a comma.
  const joinedKeys = keys.join();
  const index = useMemo(
    () => new Fuse(items, { keys: joinedKeys.split(','), threshold: FUZZY_THRESHOLD, shouldSort: true }),
    [items, joinedKeys],
  );
  const [search, setSearch] = useState<Search<Item>>();
  // Set during the render, so React renders again at once and the matches of an old list do not
  // reach the screen.
  if (search && (search.items !== items || search.locale !== locale)) setSearch(undefined);

  useEffect(() => {
    // Storing the matches changes `search` and runs this effect again; without the check it would
    // search over and over.
    if (!search || search.matches) return;
    const timer = setTimeout(() => {
      // No limit and a limit of 0 both become `undefined`, with which `slice` keeps all hits.
      const hits = index.search(search.text).slice(0, maxFilteredListSize || undefined);
      setSearch({ ...search, matches: hits.map(({ item }) => item) });
    }, DEBOUNCE_TIME);
    return () => clearTimeout(timer);
  }, [search, index, maxFilteredListSize]);

  return {
    filteredItems: search ? (search.matches ?? []) : items,
    isSearching: Boolean(search && !search.matches),
    onSearchInputChange: (text: string) =>
      setSearch(text.length < minInputLength ? undefined : { text, items, locale }),
  };
}
