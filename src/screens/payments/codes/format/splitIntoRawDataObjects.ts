/**
 * Cuts a raw text into objects, each with a two-character id, a two-character length and a value,
 * and returns them by id. The iterator holds the position, and its take throws when too little
 * text is left, so a value is never silently shortened.
 */
type RawDataObject = { id: string; value: string };

export function createStringCharacterIterator(text: string) {
  let position = 0;
  return {
    current: (): string | undefined => text[position],
    take(count: number): string {
      if (position + count > text.length) {
        throw new Error(`Cannot take ${count} elements from data with length ${text.length}`);
      }
      position += count;
      return text.slice(position - count, position);
    },
  };
}

export function splitIntoRawDataObjects(text: string, allowDuplicates = false): Map<string, RawDataObject> {
  const objects = new Map<string, RawDataObject>();
  const reader = createStringCharacterIterator(text);
  while (reader.current() !== undefined) {
    const id = reader.take(2);
    const [digits] = /^\d+/.exec(reader.take(2)) ?? [];
    const value = reader.take(Number(digits ?? 0));
    if (objects.has(id) && !allowDuplicates) throw new Error(`Encountered duplicate object ID ${id}`);
    objects.set(id, { id, value });
    // A length that does not start with a digit counts as zero and ends the splitting there.
    if (digits === undefined) break;
  }
  return objects;
}
