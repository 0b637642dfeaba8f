/*
 * Links the stories in the store with the screens: fetching them, giving the visible ones, marking
 * them as read and sorting the read ones back. Read ids are kept in the store for this run and in
 * storage for later ones. Marking writes to both, and the first fetch merges the stored ids into
 * the store. Failures of the storage are logged and don't stop the rest.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { Tagger } from '#/core/analytics/Tagger';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { dropFinishedTasks, fetchAndProcessKivStoriesAction } from '#/domain/content/stories/fetchStories';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { markStoryAsRead, setKivStories, setReadStoryIDs } from '#/domain/content/stories/kivStorySlice';
import {
  getReadStoryIDs,
  getVisibleStories,
  moveReadStoriesToEnd,
  storeReadStoryId,
} from '#/domain/content/stories/readStories';
import { AD_TRACKING_SLUG } from '#/domain/content/stories/storySlugs';
import { rememberAdTrackingStory } from './adTrackingStory';
import { storyTaggings } from './storyTaggings';

const LOG_TAG = { squad: Squad.MARKETING_TECH, journey: Journey.DASHBOARD };
/**
 * Takes the message first and gives a handler for catch, which logs the error and lets the caller
 * carry on.
 */
const logFailure = (debugMessage: string) => (error: unknown) => Logger.warn(error, { debugMessage }, LOG_TAG);

export const useReadStoryIDs = () => useTypedSelector((state) => state.kivStory.readStoryIDs);

export const useVisibleStories = () => ({
  stories: getVisibleStories(useTypedSelector((state) => state.kivStory.stories)),
});

/** Adds what was read in earlier runs. Without it, a story shows once more as unread. */
const loadReadStoryIDs = (): AppThunk<Promise<readonly string[]>> => async (dispatch, getState) => {
  const stored = await getReadStoryIDs().catch(logFailure('The read stories could not be loaded'));
  // The state is read after the await, so stories read while the storage was loading are kept.
  // Stored a, b and a state of b, c give a, b, c. If loading failed, only the ids of this run
  // remain.
  const known = [...new Set([...(stored ?? []), ...getState().kivStory.readStoryIDs])];
  dispatch(setReadStoryIDs(known));
  // Also returned, so that the caller can use the merged ids at once instead of waiting for a
  // render.
  return known;
};

/** Fetches the stories for the home screen, and again in another language. Gives the function that fetches them anew. */
export function useFetchStories(): () => Promise<void> {
  const dispatch = useTypedDispatch();
  const t = useTranslation();
  const locale = useLocale();
  const appStrings = useTypedSelector((state) => state.app.appStrings);
  const flags = useAllCustomerFeatureFlags();
  const readStoryIDs = useReadStoryIDs();
  // The read ids that automatic fetches go by. A ref, so that updating it causes neither a render
  // nor a fetch.
  const remembered = useRef<readonly string[]>([]);
  const hasLoaded = useRef(false);

  const fetch = (readIds: readonly string[]) => dispatch(fetchAndProcessKivStoriesAction(locale, readIds, t, flags));

  // While a story is open over the home, what was read there must not send it to the end.
  useFocusEffect(
    useCallback(() => {
      // Runs only while the screen has focus, so the ref keeps its older ids under an open story
      // and catches up on return.
      remembered.current = readStoryIDs;
    }, [readStoryIDs]),
  );

  // The void keeps the result of dispatch from being taken for a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(dropFinishedTasks()), [dispatch]));

  // An effect event sees the latest values without being a dependency, so newly read ids don't set
  // off a fetch by themselves.
  const fetchRemembered = useEffectEvent(async () => {
    if (!hasLoaded.current) {
      // Must finish before the fetch below, or stories read in earlier runs would be passed on as
      // unread.
      remembered.current = await dispatch(loadReadStoryIDs());
      hasLoaded.current = true;
    }
    await fetch(remembered.current);
  });
  useEffect(() => void fetchRemembered(), [locale, appStrings, flags]);

  // A fetch by request takes the current read ids and not the remembered ones.
  return () => fetch(readStoryIDs);
}

const sortStories = (): AppThunk => (dispatch, getState) => {
  const { stories, readStoryIDs } = getState().kivStory;
  // Read stories are copied with the mark, because state must not be changed in place; the unread
  // keep their object.
  const seen = stories.map((story) => (readStoryIDs.includes(story.id) ? { ...story, wasViewed: true } : story));
  dispatch(setKivStories(moveReadStoriesToEnd(seen)));
};

/** For the moment when the customer leaves the stories: those read go behind the others. */
export function useSortStories(): () => void {
  const dispatch = useTypedDispatch();
  // The state is read when the function is called, not when the hook renders, so the story read
  // last is included.
  return () => dispatch(sortStories());
}

export function useMarkStoryAsRead() {
  const dispatch = useTypedDispatch();
  return ({ id, slug }: KivStory) => {
    // The store comes first and at once; the writes to storage below aren't awaited, so a slow or
    // failing one doesn't hold up the screen.
    dispatch(markStoryAsRead(id));
    Tagger.track(storyTaggings.read, { slug: slug ?? '' });
    storeReadStoryId(id).catch(logFailure('A read story could not be stored'));
    // This story has a stored flag of its own besides its id in the read list.
    if (slug === AD_TRACKING_SLUG) rememberAdTrackingStory().catch(logFailure('The story could not be remembered'));
  };
}
