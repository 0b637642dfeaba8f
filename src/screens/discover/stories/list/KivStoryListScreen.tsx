/*
 * Connects the story list to the store, the navigation and the status bar. The order of the
 * stories and the starting index are fixed when the screen opens. Stories are marked as read while
 * they show, but the stored list is sorted only when the screen goes away.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { onEscape } from '#/platform/keyboard/onEscape';
import { useMarkStoryAsRead, useSortStories, useVisibleStories } from '../storyHooks';
import { KivStoryListScreenView } from './KivStoryListScreenView';

/** A fetch that ends meanwhile may change the stories, but not their order under the customer's finger. */
function useSteadyOrder(stories: readonly KivStory[]): readonly KivStory[] {
  const [slugs] = useState(() => stories.map(({ slug }) => slug));
  // Stories that came in after opening share the place behind the known ones, and the stable sort
  // keeps their own order. Opened with a and b, a later list of c, b, a shows as a, b, c.
  const placeOf = ({ slug }: KivStory) => (slugs.includes(slug) ? slugs.indexOf(slug) : slugs.length);
  // Sorts a copy, since sort works in place and the array belongs to the store.
  return [...stories].sort((a, b) => placeOf(a) - placeOf(b));
}

export function KivStoryListScreen({ route: { params } }: ScreenProps<'KivStoryListScreen'>) {
  const dispatch = useTypedDispatch();
  const stories = useSteadyOrder(useVisibleStories().stories);
  const markAsRead = useMarkStoryAsRead();
  // Worked out once, so a later fetch doesn't move the start. An unknown slug gives undefined, and
  // the view then starts at its default of 0.
  const [defaultFocusIndex] = useState(() => {
    const index = stories.findIndex(({ slug }) => slug === params?.focusStorySlug);
    return index < 0 ? undefined : index;
  });

  useStatusBar('light-content');
  useFocusEffect(useCallback(() => onEscape(NavigationService.goBack), []));
  useEffectOnce(() => dispatch(performTmxProfiling()));

  // Lets the cleanup below have no dependencies, so that it runs on unmount and not after each
  // render.
  const sort = useEffectEvent(useSortStories());
  useEffect(() => () => sort(), []);

  return (
    <KivStoryListScreenView
      stories={stories}
      defaultFocusIndex={defaultFocusIndex}
      onClose={NavigationService.goBack}
      onShowStory={markAsRead}
    />
  );
}
