/*
 * Turns a post's timeline into the props of `Steps`. Items are filtered by title and environment,
 * those that remain get an icon, and gradient names from the post are looked up in the app's own
 * tables. Nullable fields are settled here, so `Steps` gets a title string and a list even when
 * the post has neither.
 */
import { View } from 'react-native';
import { Steps } from '#/components/steps/Steps';
import type { StepIcon } from '#/components/steps/StepWrapper';
import { APP_ENV } from '#/core/config/config';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { isKivIcon } from '#/designKit/icon/KivIconName';

const KIV_PLUS_THEME = 'kiv_plus';

type Name = string | null | undefined;

type TimelineItem = {
  title?: Name;
  content?: Name;
  iconName?: Name;
  iconGradient?: Name;
  /**
   * An item without this list is shown nowhere, since the filter needs to find the current
   * environment in it.
   */
  envs?: readonly Name[] | null;
};

type Props = {
  timeline: {
    title?: Name;
    titleGradient?: Name;
    orderedList?: boolean | null;
    itemsCollection?: { items: readonly (TimelineItem | null)[] } | null;
  };
  isTitleMarkdown?: boolean;
  theme?: Name;
};

/**
 * `Object.hasOwn` keeps a name such as `toString` from reaching what the table inherits. An
 * unknown, empty or absent name gives undefined, and the default is left to the caller.
 */
function pick<Table extends Record<string, GradientColors>>(table: Table, name: Name): GradientColors | undefined {
  return name && Object.hasOwn(table, name) ? table[name] : undefined;
}

/** The steps that a post describes, as far as they are meant for this environment. */
export function TimelineSection({ timeline, isTitleMarkdown, theme }: Props) {
  const isKivPlus = theme === KIV_PLUS_THEME;
  const isOrdered = Boolean(timeline.orderedList);

  function toIcon({ iconName, iconGradient }: TimelineItem): StepIcon {
    if (isOrdered || !isKivIcon(iconName)) return <View />;
    // The theme's gradient wins over the one that the item names.
    const gradient = isKivPlus
      ? Gradients.KivPlus.Stroke
      : (pick(Gradients.Main, iconGradient) ?? Gradients.Main.S5PurpleBlue);
    return { name: iconName, gradient };
  }

  const steps = (timeline.itemsCollection?.items ?? []).flatMap((item) =>
    item?.title && item.envs?.includes(APP_ENV)
      ? [{ icon: toIcon(item), title: item.title, content: item.content ?? undefined }]
      : [],
  );

  return (
    <Steps
      title={timeline.title ?? ''}
      titleGradient={pick(Gradients.Text, timeline.titleGradient)}
      items={steps}
      isTitleMarkdown={isTitleMarkdown}
      ordered={isOrdered}
      theme={isKivPlus ? KIV_PLUS_THEME : undefined}
    />
  );
}
