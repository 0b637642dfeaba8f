import { useEffect, useState } from 'react';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import type { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';

type Reading<Value> = { key: AsyncStorageKeys; round: number; value: Value | null };

async function read<Value>(key: AsyncStorageKeys): Promise<Value | null> {
  try {
    return await getItem<Value>(key);
  } catch (error) {
    Logger.error(`Could not read ${key}`, { error }, { squad: Squad.FEAS, journey: Journey.SHARED });
    return null;
  }
}

/** One stored value: null while it is first read, when there is none, and when the read fails. */
export function useAsyncStorageValue<Value = unknown>(key: AsyncStorageKeys) {
  const [round, setRound] = useState(0);
  const [reading, setReading] = useState<Reading<Value>>();

  useEffect(() => {
    let isWanted = true;
    read<Value>(key).then((value) => {
      if (isWanted) setReading({ key, round, value });
    });
    return () => {
      isWanted = false;
    };
  }, [key, round]);

  const ofThisKey = reading?.key === key ? reading : undefined;

  return {
    isLoading: ofThisKey?.round !== round,
    value: ofThisKey?.value ?? null,
    reload: () => setRound((latest) => latest + 1),
  };
}
