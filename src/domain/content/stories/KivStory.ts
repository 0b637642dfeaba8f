/*
 * Turns a story entry from the content service into the shape the app works with. Missing texts
 * become empty strings, unknown style names fall back to defaults, and the entry's id and version
 * are joined into the story's id. That id is compared with the ids already read. The overrides
 * later adjust the result, which is why `KivStory` allows more than the builder produces.
 */
import type { ReactNode } from 'react';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { convertStringToType } from '#/designKit/gradientView/convertStringToType';
import { convertStringToDirection } from '#/designKit/gradientView/gradientDirections';
import { convertStringToGradient } from '#/designKit/gradientView/gradientNames';

type Maybe<Value> = Value | null | undefined;
type ContentFile = Maybe<{ url?: Maybe<string> }>;

/** A story as editors publish it. They may leave out everything but its id. */
export type StoryEntry = {
  sys: { id: string };
  version?: Maybe<number>;
  slug?: Maybe<string>;
  backgroundGradient?: Maybe<string>;
  backgroundGradientDirection?: Maybe<string>;
  thumbnailImage?: ContentFile;
  thumbnailImageResizeMode?: Maybe<string>;
  thumbnailTitle?: Maybe<string>;
  detailHeaderTitle?: Maybe<string>;
  detailImage?: ContentFile;
  animationAsset?: ContentFile;
  shouldLoopAnimation?: Maybe<boolean>;
  detailImageResizeMode?: Maybe<string>;
  detailContentTitle?: Maybe<string>;
  detailContentDescription?: Maybe<string>;
  ctaButtonLabel?: Maybe<string>;
  ctaLink?: Maybe<string>;
  autoTransit?: Maybe<boolean>;
  order?: Maybe<number>;
};

/**
 * Serves both as the list checked at runtime and as the source of the type.
 */
const IMAGE_RESIZE_MODE = ['cover', 'contain', 'center'] as const;
export type ImageResizeMode = (typeof IMAGE_RESIZE_MODE)[number];

/**
 * A name outside the list, such as 'stretch', becomes 'contain'.
 */
export const convertStringToImageResizeMode = convertStringToType(IMAGE_RESIZE_MODE, 'contain');

/** With both a link and an action, the action wins. */
type StoryAction = { type: 'primary'; label: string; link?: string; onPress?: () => void };
/**
 * A button either describes an action or draws itself; `'render' in button` tells the two apart.
 */
export type StoryButton = StoryAction | { render: () => ReactNode };

/** A file of the content service, or one of the app's own, by what it shows. */
type StoryAnimation = { uri: string } | { card: ProductRef };

export function deserializeContentfulModel(entry: StoryEntry, readStoryIds: readonly string[] = []) {
  // Version 2 of entry `e` becomes `e_2`. Read ids are compared as whole strings, so a change to
  // this format would make every story unread again.
  const id = `${entry.sys.id}_${entry.version}`;
  const { ctaButtonLabel: label, ctaLink: link } = entry;
  const animationUri = entry.animationAsset?.url;
  // A label without a link gives no button. `withPress` only maps over the buttons here, so such a
  // story gets none from it either.
  const buttons: readonly StoryButton[] = label && link ? [{ type: 'primary', label, link }] : [];

  // `||` treats null and an empty string alike, while `??` on the loop lets an editor's false
  // stand. An order of 0 means none, and `fetchStories` ranks it last. Without an address the
  // `animation` key is left out altogether.
  return {
    /** A new version of an entry is a new story. */
    id,
    slug: entry.slug,
    background: {
      gradient: convertStringToGradient(entry.backgroundGradient),
      direction: convertStringToDirection(entry.backgroundGradientDirection),
    },
    preview: {
      thumbnailUri: entry.thumbnailImage?.url || '',
      thumbnailResizeMode: convertStringToImageResizeMode(entry.thumbnailImageResizeMode),
      title: entry.thumbnailTitle || '',
    },
    detail: {
      headerTitle: entry.detailHeaderTitle || '',
      image: { uri: entry.detailImage?.url || '' },
      ...(animationUri ? { animation: { uri: animationUri } satisfies StoryAnimation } : {}),
      animationLoop: entry.shouldLoopAnimation ?? true,
      imageResizeMode: convertStringToImageResizeMode(entry.detailImageResizeMode),
      contentTitle: entry.detailContentTitle || '',
      contentDescription: entry.detailContentDescription || '',
      buttons,
      autoTransit: Boolean(entry.autoTransit),
    },
    order: entry.order || 0,
    wasViewed: readStoryIds.includes(id),
  };
}

type BuiltStory = ReturnType<typeof deserializeContentfulModel>;

/**
 * The builder only yields animations with a `uri`. The wider type lets an override put in a card
 * instead.
 */
export type KivStory = Omit<BuiltStory, 'detail'> & {
  detail: Omit<BuiltStory['detail'], 'animation'> & { animation?: StoryAnimation };
  /** A story without it is visible. */
  isVisible?: boolean;
};
