/*
 * Defines what an override is and the helpers to write one. An override gets a story and a context
 * and resolves to a changed copy; the helpers set its visibility, its details or its buttons
 * without touching the original.
 */
import type { CustomerFlagTest } from '#/core/flags/isCustomerFeatureFlagEnabled';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { KivStory, StoryButton } from '../KivStory';

export type StoryOverrideContext = {
  t: TranslationFunction;
  dispatch: AppDispatch;
  /**
   * Handed over here, so an override needn't import the module that loads it.
   */
  reEvaluateStories: (slugs: readonly string[]) => AppThunk<Promise<void>>;
  isCustomerFeatureFlagEnabled: CustomerFlagTest;
};

/** Decides whether a story makes sense for the customer, and fills in what only the bank's data can tell. */
export type StoryOverride = (story: KivStory, context: StoryOverrideContext) => Promise<KivStory>;

export const hide = (story: KivStory): KivStory => ({ ...story, isVisible: false });

/**
 * Details not given stay, so passing only `buttons` keeps the title and the picture.
 */
export const decide = (story: KivStory, isVisible: boolean, detail: Partial<KivStory['detail']> = {}): KivStory => ({
  ...story,
  isVisible,
  detail: { ...story.detail, ...detail },
});

/**
 * The rejection ends here, so `applyOverrides` logs no warning for it.
 */
export const hiddenOnFailure =
  (override: StoryOverride): StoryOverride =>
  (story, context) =>
    override(story, context).catch(() => hide(story));

/** The content's own buttons, which now run this action. */
export const withPress = ({ detail }: KivStory, onPress: () => void, label?: string): readonly StoryButton[] =>
  detail.buttons.map((button) => ('render' in button ? button : { ...button, label: label || button.label, onPress }));

/**
 * Unlike `withPress`, this gives a button even when the content has none.
 */
export const singleButton = (label: string, onPress: () => void): readonly StoryButton[] => [
  { type: 'primary', label, onPress },
];
