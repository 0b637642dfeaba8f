/*
 * Combines the pager, the background and the progress bars into the full-screen story list.
 * Touches on a card, swipes and the automatic turn all set the same chosen index, from which the
 * story that shows follows. The scroll offset shared with the pager is turned into a page number
 * and drives the background, bars and cards together. Each story that comes up is reported to the
 * parent.
 */
import './texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Pager } from '#/designKit/tabView/Pager';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { fadeTiming } from '#/platform/animation/motion';
import { onUserActivity } from '#/platform/userActivity/userActivity';
import { getStoryListMarginTop, useKivStoryCardHeight } from '../storySizes';
import { KivStoryCard } from './KivStoryCard';
import { KivStoryCardAnimatedWrapper } from './KivStoryCardAnimatedWrapper';
import { KivStoryListGradientBackground } from './KivStoryListGradientBackground';
import { KivStoryListProgressBar } from './KivStoryListProgressBar';
import { useAutoTransit } from './useAutoTransit';

/**
 * Points by which the content starts too low before it rises into place.
 */
const RISE = 30;

type Props = {
  stories: readonly KivStory[];
  /**
   * Read on the first render only, as the initial state; a later change doesn't turn the page.
   */
  defaultFocusIndex?: number;
  onClose: () => void;
  onShowStory: (story: KivStory) => void;
};

export function KivStoryListScreenView({ stories, defaultFocusIndex = 0, onClose, onShowStory }: Props) {
  const t = useTranslation();
  const launcher = useLaunchUrl();
  const { width, selectOnScreenHeightSize } = useDimensions();
  const cardHeight = useKivStoryCardHeight();
  const top = Theme.useStatusBarHeight();

  const [chosen, setChosen] = useState(defaultFocusIndex);
  const [touchedId, setTouchedId] = useState<string>();
  const last = stories.length - 1;
  // The list can get shorter while it is open, so everything below uses this index and not the
  // chosen one. With 3 stories a chosen 5 becomes 2. With none, last is -1 and the index 0, so
  // story is undefined and the empty text shows.
  const index = Math.max(Math.min(chosen, last), 0);
  const story = stories[index];

  // Starts on the focused page, so that the first frame already fits it: index 2 on a width of 390
  // gives 780, which is page 2 again after the division.
  const scrollOffset = useSharedValue(index * width);
  const normalizedScrollOffset = useDerivedValue(() => Math.abs(scrollOffset.get() / width));

  // Activity stops the automatic turn only for the story it happened on. The next story has
  // another id, so the stored one needs no reset.
  const turnsByItself = story?.detail.autoTransit && index < last && story.id !== touchedId;
  // Without an id the timer doesn't run and the bar stays full. The last story never gets one, so
  // index + 1 stays within the list.
  const fill = useAutoTransit({ storyId: turnsByItself ? story.id : undefined, onEnd: () => setChosen(index + 1) });

  const show = useEffectEvent(onShowStory);
  // The effects follow the id and not the object, because a fetch may bring a new object for the
  // same story, which must not count as showing it again.
  const storyId = story?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each story that shows
  useEffect(() => {
    if (story) show(story);
  }, [storyId]);

  // Subscribes anew for each story, so that activity is put down to the one in view at that
  // moment.
  useEffect(() => onUserActivity(() => setTouchedId(storyId)), [storyId]);

  // Runs once from 0 to 1 after mounting. At 0.5 the content is half opaque and 15 points below
  // its place.
  const visibility = useSharedValue(0);
  useEffect(() => visibility.set(withTiming(1, fadeTiming(Theme.duration.calm))), [visibility]);
  const appearance = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    transform: [{ translateY: (1 - visibility.get()) * RISE }],
  }));

  // A card turns from its own position. At both ends the handler is left out, so a card can't
  // choose a page outside the list.
  const pages = stories.map((each, position) => ({
    key: each.id,
    content: (
      <KivStoryCardAnimatedWrapper index={position} normalizedScrollOffset={normalizedScrollOffset}>
        <KivStoryCard
          story={each}
          launcher={launcher}
          onPrevious={position > 0 ? () => setChosen(position - 1) : undefined}
          onNext={position < last ? () => setChosen(position + 1) : undefined}
        />
      </KivStoryCardAnimatedWrapper>
    ),
  }));

  // The background stays outside the animated view: only the bars and cards fade in and rise, over
  // a ground that is there at once.
  return (
    <View style={styles.screen}>
      <KivStoryListGradientBackground stories={stories} index={index} normalizedScrollOffset={normalizedScrollOffset} />
      <Animated.View style={[styles.content, { paddingTop: top }, appearance]}>
        <KivStoryListProgressBar
          stories={stories}
          normalizedScrollOffset={normalizedScrollOffset}
          fill={fill}
          leftComponent={<IconButton icon="close" color={Colors.Primary.white} padding={0} onPress={onClose} />}
        />
        <View style={{ height: cardHeight, marginTop: getStoryListMarginTop(selectOnScreenHeightSize) }}>
          {story ? (
            <Pager pages={pages} index={index} onIndexChange={setChosen} width={width} scrollOffset={scrollOffset} />
          ) : (
            <View style={styles.empty}>
              <Text type="H3BoldWhite" role="heading" textAlign="center">
                {t('stories.empty.title')}
              </Text>
              <Text type="BodyLightWhite" textAlign="center">
                {t('stories.empty.description')}
              </Text>
            </View>
          )}
        </View>
      </Animated.View>
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  empty: { flex: 1, justifyContent: 'center', gap: Spacings.S, paddingHorizontal: Spacings.XL },
});
