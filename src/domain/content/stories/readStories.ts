/*
 * Remembers in the phone's storage which stories were read, and orders and filters the list for
 * display.
 */
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { takeTurns } from '#/platform/storage/takeTurns';
import type { KivStory } from './KivStory';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    READ_KIV_STORY_IDS: true;
  }
}

export async function getReadStoryIDs(): Promise<readonly string[]> {
  const stored = await getItem<readonly string[]>(AsyncStorageKeys.READ_KIV_STORY_IDS);
  // The type given to `getItem` is not checked at runtime, so anything but an array counts as
  // nothing read.
  return Array.isArray(stored) ? stored : [];
}

/**
 * Reads, then writes. Two runs at once could both start from ['a'], and the later write would drop
 * the other's id, so call it only through `inTurn`.
 */
async function addReadStoryId(storyId: string): Promise<void> {
  const known = await getReadStoryIDs();
  if (!known.includes(storyId)) await setItem(AsyncStorageKeys.READ_KIV_STORY_IDS, [...known, storyId]);
}

const inTurn = takeTurns();

export const storeReadStoryId = (storyId: string): Promise<void> => inTurn(() => addReadStoryId(storyId));

/**
 * Order is kept within both groups: with A and C viewed, A, B, C, D becomes B, D, A, C.
 */
export const moveReadStoriesToEnd = (stories: readonly KivStory[]): readonly KivStory[] => [
  ...stories.filter(({ wasViewed }) => !wasViewed),
  ...stories.filter(({ wasViewed }) => wasViewed),
];

/**
 * Only an explicit false hides a story; undefined counts as visible.
 */
export const getVisibleStories = (stories: readonly KivStory[]): readonly KivStory[] =>
  stories.filter(({ isVisible }) => isVisible !== false);
