import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { setAutoplay, setDefaultStory } from '#/domain/content/stories/kivStorySlice';
import { useFetchStories } from '#/screens/discover/stories/storyHooks';
import { onPressStoryPreview } from './onPressStoryPreview';

/** Opens the story that a link has asked for, once. Nothing happens while `holdBack` is true. */
export function useHandleAutoPlayStory(previews: readonly Pick<KivStory, 'slug'>[], holdBack: boolean): void {
  const dispatch = useTypedDispatch();
  const navigation = useNavigation();
  const fetchStories = useFetchStories();
  const { autoplay, defaultStory } = useTypedSelector((state) => state.kivStory);

  const play = useEffectEvent(async (wanted: string) => {
    dispatch(setAutoplay(false));
    dispatch(setDefaultStory(null));
    if (!previews.some(({ slug }) => slug === wanted)) {
      await fetchStories();
      // The customer has gone on to something else.
      if (!navigation.isFocused()) return;
    }
    onPressStoryPreview(wanted);
  });

  useEffect(() => {
    if (!holdBack && autoplay && defaultStory) void play(defaultStory);
  }, [autoplay, defaultStory, holdBack]);
}
