function fold(text: string): string {
  return text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();
}

/**
 * The items whose text holds every word of the query, whatever the case, accents and character
 * width. Those that begin with the query come first.
 */
export function searchByText<Item>(
  items: readonly Item[],
  query: string,
  textOf: (item: Item) => string,
): readonly Item[] {
  const wanted = fold(query).trim();
  if (!wanted) return items;
  const words = wanted.split(/\s+/);
  const leading: Item[] = [];
  const others: Item[] = [];
  for (const item of items) {
    const text = fold(textOf(item));
    if (words.every((word) => text.includes(word))) (text.startsWith(wanted) ? leading : others).push(item);
  }
  return [...leading, ...others];
}
