import './texts';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { EASE_OUT } from '#/platform/animation/motion';
import { useBackgroundAnimationPause } from './useBackgroundAnimationPause';

const STORIES = [
  { name: 'everyday', card: 'kivPlusCard' },
  { name: 'savings', card: 'investCard' },
  { name: 'rewards', card: 'rewardDashboard' },
] as const;

const STORY_DURATION = 6000;
const SHUFFLE = { duration: 500, easing: EASE_OUT };
const PROGRESS_BAR_CONTAINER_HEIGHT = 15;
const TEXT_AREA_HEIGHT = 110;
const CARD = { width: 272, height: 172 };
/** The height that the three cards take when fanned out. */
const FAN_HEIGHT = 340;

function ProgressBar({ state }: { state: 'done' | 'running' | 'waiting' }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(state === 'done' ? 1 : 0);
    if (state === 'running') progress.set(withTiming(1, { duration: STORY_DURATION, easing: Easing.linear }));
  }, [state, progress]);
  const fill = useAnimatedStyle(() => ({ transform: [{ scaleX: progress.get() }] }));

  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

/** `depth` 0 lies on top. */
function FannedCard({ picture, depth }: { picture: ImageType; depth: number }) {
  const place = useSharedValue(depth);
  useEffect(() => place.set(withTiming(depth, SHUFFLE)), [depth, place]);
  const fan = useAnimatedStyle(() => ({
    transform: [
      { translateX: -12 + 14 * place.get() },
      { translateY: 48 - 52 * place.get() },
      { rotate: `${-10 + 9 * place.get()}deg` },
      { scale: 1 - 0.06 * place.get() },
    ],
  }));

  return (
    <Animated.View style={[styles.card, { zIndex: STORIES.length - depth }, fan]}>
      <Illustration imageType={picture} style={styles.cardFace} />
      <Illustration imageType="kivLogoWhiteBlue" style={styles.cardLogo} />
    </Animated.View>
  );
}

/** Three short stories that follow each other by themselves, or at a tap. With reduced motion only at a tap. */
export function WelcomeStories() {
  const t = useTranslation();
  const isMotionReduced = useReducedMotion();
  const stage = useComponentLayout();
  const [current, setCurrent] = useState(0);
  const [isPaused, setIsPaused] = useState(false);
  useBackgroundAnimationPause(
    () => setIsPaused(false),
    () => setIsPaused(true),
  );

  const isPlaying = !isPaused && !isMotionReduced;
  const next = (current + 1) % STORIES.length;
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setTimeout(() => setCurrent(next), STORY_DURATION);
    return () => clearTimeout(timer);
  }, [isPlaying, next]);

  const { name } = STORIES[current] ?? STORIES[0];
  const currentState = isPlaying ? 'running' : 'done';

  return (
    <View style={styles.stories}>
      <View aria-hidden style={styles.bars}>
        {STORIES.map((story, index) => (
          <ProgressBar
            key={story.name}
            state={index === current ? currentState : index < current ? 'done' : 'waiting'}
          />
        ))}
      </View>
      <View style={styles.texts}>
        <Text type="H1BoldWhite" role="heading">
          {t(`onboarding.welcome.${name}.title`)}
        </Text>
        <Text type="BodyLightWhite" translucent>
          {t(`onboarding.welcome.${name}.description`)}
        </Text>
      </View>
      <Pressable
        role="button"
        aria-label={t('onboarding.welcome.nextStory')}
        onLayout={stage.onLayout}
        onPress={() => setCurrent(next)}
        style={styles.stage}
      >
        <View style={[CARD, { transform: [{ scale: Math.min(1, stage.height / FAN_HEIGHT) }] }]}>
          {STORIES.map((story, index) => (
            <FannedCard
              key={story.name}
              picture={story.card}
              depth={(index - current + STORIES.length) % STORIES.length}
            />
          ))}
        </View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  stories: { flex: 1, paddingHorizontal: Spacings.L },
  bars: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, height: PROGRESS_BAR_CONTAINER_HEIGHT },
  track: {
    flex: 1,
    height: 3,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.s,
    backgroundColor: colorOfOpacity(Colors.Supporting.grey300, 0.25),
  },
  fill: { flex: 1, transformOrigin: 'left', backgroundColor: colorOfOpacity(Colors.Primary.white, 0.9) },
  texts: { gap: Spacings.S, height: TEXT_AREA_HEIGHT, marginTop: Spacings.XL },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    ...CARD,
    position: 'absolute',
    borderRadius: Theme.borderRadius.xl,
    boxShadow: `0 16px 40px ${colorOfOpacity(Colors.Primary.black, 0.35)}`,
  },
  cardFace: { ...CARD, borderRadius: Theme.borderRadius.xl },
  cardLogo: { position: 'absolute', top: Spacings.ML, left: Spacings.ML, width: 44, height: 24 },
});
