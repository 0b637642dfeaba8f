import { APP_ENV, config } from '#/core/config/config';
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import { getTranslation } from '#/core/texts/getTranslation';
import type { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { deserializeContentfulModel, type KivStory } from './KivStory';
import { setKivStories, setKivStoriesLoading, setReadStoryIDs } from './kivStorySlice';
import type { StoryOverrideContext } from './overrides/StoryOverride';
import { getVisibleStories, moveReadStoriesToEnd } from './readStories';
import { KivStoriesDocument } from './stories.generated';
import { TASK_SLUGS } from './storySlugs';

const LOG_TAG = { squad: Squad.MARKETING_TECH, journey: Journey.DASHBOARD };

const rankOf = ({ order }: KivStory) => order || Number.MAX_SAFE_INTEGER;

const createContext = (
  dispatch: AppDispatch,
  t: TranslationFunction,
  flags: FeatureFlags | null,
): StoryOverrideContext => ({
  t,
  dispatch,
  reEvaluateStories,
  isCustomerFeatureFlagEnabled: isCustomerFeatureFlagEnabled(flags),
});

/** Fits each story to the customer. One that cannot be decided is hidden, and takes nothing else with it. */
async function applyOverrides(stories: readonly KivStory[], context: StoryOverrideContext): Promise<KivStory[]> {
  const { findStoryOverride } = await import('./overrides/storyOverrides');
  return Promise.all(
    stories.map(async (story) => {
      try {
        return (await findStoryOverride(story.slug)?.(story, context)) ?? story;
      } catch (error) {
        Logger.warn(error, { debugMessage: `The story ${story.slug} could not be decided` }, LOG_TAG);
        return { ...story, isVisible: false };
      }
    }),
  );
}

async function readStories(locale: SupportedLanguages, readStoryIds: readonly string[]): Promise<KivStory[]> {
  const { data } = await apolloClient.query({
    query: KivStoriesDocument,
    variables: { preview: config.contentful.enablePreview, env: APP_ENV, locale, date: new Date().toISOString() },
    // Each fetch asks for another moment, so the cache would only grow.
    fetchPolicy: 'no-cache',
  });
  return (data?.contentfulKivStoryCollection?.items ?? [])
    .filter((entry) => entry !== null)
    .map((entry): KivStory => deserializeContentfulModel(entry, readStoryIds))
    .sort((a, b) => rankOf(a) - rankOf(b));
}

let newestFetch: Promise<void> | undefined;

/** Only the newest fetch stores its stories, and an older one lasts as long. A failed one keeps those there are. */
export const fetchAndProcessKivStoriesAction =
  (
    locale: SupportedLanguages,
    readStoryIds: readonly string[],
    translation: TranslationFunction,
    customerFeatureFlags: FeatureFlags | null,
  ): AppThunk<Promise<void>> =>
  (dispatch) => {
    async function run(): Promise<void> {
      let stories: readonly KivStory[] | undefined;
      try {
        const context = createContext(dispatch, translation, customerFeatureFlags);
        stories = moveReadStoriesToEnd(await applyOverrides(await readStories(locale, readStoryIds), context));
      } catch (error) {
        Logger.warn(error, { debugMessage: 'The stories could not be read' }, LOG_TAG);
      }
      if (newestFetch !== fetch) return newestFetch;
      if (stories) dispatch(setKivStories(stories));
      dispatch(setKivStoriesLoading(false));
    }

    dispatch(setKivStoriesLoading(true));
    const fetch = Promise.resolve().then(run);
    newestFetch = fetch;
    return fetch;
  };

/** Decides these stories again, after the customer has changed what they depend on. It never fails. */
export function reEvaluateStories(slugs: readonly string[]): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const latestFetch = newestFetch;
    await latestFetch;
    const { locale, appStrings, customerFeatureFlags } = getState().app;
    const t: TranslationFunction = (key, params) => getTranslation(key, locale, appStrings, params);
    const affected = getState().kivStory.stories.filter(({ slug }) => slug && slugs.includes(slug));
    try {
      const decided = await applyOverrides(affected, createContext(dispatch, t, customerFeatureFlags));
      // A fetch that began meanwhile decides them itself, and after a logout they belong to nobody.
      if (newestFetch !== latestFetch) return;
      const decidedById = new Map(decided.map((story) => [story.id, story]));
      const { stories } = getState().kivStory;
      // One may have been read meanwhile.
      const takeOver = (story: KivStory) => ({ ...story, ...decidedById.get(story.id), wasViewed: story.wasViewed });
      dispatch(setKivStories(stories.map(takeOver)));
    } catch (error) {
      Logger.warn(error, { debugMessage: 'The stories could not be decided again' }, LOG_TAG);
    }
  };
}

/** For each return to the home screen. It asks the bank nothing when no task is shown. */
export const dropFinishedTasks = (): AppThunk => (dispatch, getState) => {
  const shown = getVisibleStories(getState().kivStory.stories).map(({ slug }) => slug);
  const tasks = TASK_SLUGS.filter((slug) => shown.includes(slug));
  if (tasks.length > 0) void dispatch(reEvaluateStories(tasks));
};

/** What a fetch still brings after a logout belongs to nobody. */
export const dropRunningFetch = (): AppThunk => (dispatch) => {
  newestFetch = undefined;
  dispatch(setKivStoriesLoading(false));
};

/** A story may tell its customer's credit limit. */
export const forgetStories = (): AppThunk => (dispatch) => {
  dispatch(dropRunningFetch());
  dispatch(setKivStories([]));
  dispatch(setReadStoryIDs([]));
};
