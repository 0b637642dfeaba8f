import '#/domain/cards/spendingAccount/texts';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CardMarks } from '#/domain/cards/face/CardMarks';
import { DigitalCard } from '#/domain/cards/face/DigitalCard';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { useLoop } from '#/platform/animation/useLoop';
import { useStoryIllustrationHeight } from '../storySizes';
import { KivStoryThumbnail } from './KivStoryThumbnail';

const REQUEST_SCALE = 2;
const SWAY_DURATION = 8000;

/** What stands in the upper part of a story. With reduced motion, a picture takes the place of an animation. */
export function StoryIllustration({ story }: { story: KivStory }) {
  const { width } = useDimensions();
  const height = useStoryIllustrationHeight();
  const isStill = useReducedMotion();
  const { animation, image, imageResizeMode } = story.detail;
  const file = animation && 'uri' in animation && !(isStill && image.uri) ? animation : image;

  return (
    <View aria-hidden style={[styles.stage, { height }]}>
      {animation && 'card' in animation && <SwayingCard card={animation.card} />}
      {!(animation && 'card' in animation) &&
        (file.uri ? (
          <Image
            source={{ uri: capContentfulImageWidth(file.uri, Math.round(width) * REQUEST_SCALE) }}
            resizeMode={imageResizeMode}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <KivStoryThumbnail
            size="LG"
            background={story.background}
            thumbnailUri={story.preview.thumbnailUri}
            resizeMode={story.preview.thumbnailResizeMode}
          />
        ))}
    </View>
  );
}

/** The customer's own kind of card, now with credit. */
function SwayingCard({ card }: { card: ProductRef }) {
  const t = useTranslation();
  const phase = useLoop(SWAY_DURATION);
  const sway = useAnimatedStyle(() => {
    const angle = Math.sin(phase.get() * 2 * Math.PI);
    return { transform: [{ translateY: angle * 8 }, { rotate: `${angle * 4 - 6}deg` }] };
  });

  return (
    <Animated.View style={sway}>
      <DigitalCard cardType={card}>
        <CardMarks label={t('cards.account.credit')} />
      </DigitalCard>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stage: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.Supporting.selection,
  },
});
