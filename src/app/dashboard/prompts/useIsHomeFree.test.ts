import { useIsShown } from '#/core/navigation/useIsShown';
import { setAutoplay, setDefaultStory } from '#/domain/content/stories/kivStorySlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useShowDiscoveryAndStories } from '../stories/useShowDiscoveryAndStories';
import { useIsHomeFree } from './useIsHomeFree';

jest.mock('#/core/navigation/useIsShown');
jest.mock('../stories/useShowDiscoveryAndStories');

test.each([true, false])(
  'a story that a link asks for holds the prompts back only where it can open: %s',
  async (has) => {
    jest.mocked(useIsShown).mockReturnValue(true);
    jest.mocked(useShowDiscoveryAndStories).mockReturnValue(has);
    const store = createTestStore();
    store.dispatch(setAutoplay(true));
    store.dispatch(setDefaultStory('a-story'));

    const { result } = await renderHookWithApp(useIsHomeFree, { store });
    expect(result.current).toBe(!has);
  },
);
