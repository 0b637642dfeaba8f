/*
 * Remembers which option each switchable column of a list shows, and moves a column on to its next
 * option. All lists share one stored object, with an entry per list that holds an index per
 * column. The first hook reads and writes that object; its result is handed to the second, which
 * runs once for each column.
 */
import { useEffect, useRef, useState } from 'react';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /** What the columns of each list show. */
    INVESTMENTS_CYCLICAL_TYPE_INDEX_SETTINGS: true;
  }
}

const { INVESTMENTS_CYCLICAL_TYPE_INDEX_SETTINGS: KEY } = AsyncStorageKeys;

type ColumnType = 'PNL' | 'PRICING';
type SavedOptions = Partial<Record<ColumnType, number>>;
type Settings = Record<string, SavedOptions | undefined>;

/** The chosen options of one list, whose name may have two parts. */
export function useSaveCyclicalOptions(...parts: [string?, string?]) {
  const namespace = parts.filter(Boolean).join('');
  // Held as a promise so that a choice made before the stored settings have arrived waits for them
  // instead of overwriting them.
  const settings = useRef<Promise<Settings>>(undefined);
  const [savedCyclicalOptions, setSavedCyclicalOptions] = useState<SavedOptions>();

  useEffect(() => {
    // Keeps a slow read for a former name from setting state after the name has changed or the
    // component is gone.
    let isCurrent = true;
    settings.current = getItem<Settings>(KEY).then((stored) => stored ?? {});
    void settings.current.then((stored) => isCurrent && setSavedCyclicalOptions(stored[namespace] ?? {}));
    return () => {
      isCurrent = false;
    };
  }, [namespace]);

  async function handleSaveCyclicalOption(type: ColumnType, index: number): Promise<void> {
    // Choices that follow each other build on one another.
    const before = settings.current ?? Promise.resolve<Settings>({});
    settings.current = before.then((stored) => ({ ...stored, [namespace]: { ...stored[namespace], [type]: index } }));
    await setItem(KEY, await settings.current);
  }

  return { savedCyclicalOptions, handleSaveCyclicalOption };
}

/** Each press shows the next option, and after the last the first. */
export function useCyclicalOptions<Option>(
  options: readonly Option[],
  type: ColumnType,
  { savedCyclicalOptions, handleSaveCyclicalOption }: ReturnType<typeof useSaveCyclicalOptions>,
) {
  const [chosen, setChosen] = useState<number>();
  // A press outranks the saved index, even one that loads later. The remainder keeps an index from
  // a longer list in range: 2 of two options becomes 0.
  const index = (chosen ?? savedCyclicalOptions?.[type] ?? 0) % options.length;
  return {
    selectedOption: options[index],
    onCycleOption() {
      const next = (index + 1) % options.length;
      setChosen(next);
      void handleSaveCyclicalOption(type, next);
    },
  };
}
