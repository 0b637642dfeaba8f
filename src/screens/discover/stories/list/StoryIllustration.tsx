/*
 * Picks what the upper part of a story shows and hands it to the Lottie component. An animation
 * comes either from the card it names or from an address in the story, and the still picture goes
 * along only when no card is named. The stage has a fixed height for the screen, so the texts
 * below don't move when the animation arrives.
 */
import { Image, StyleSheet } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { Colors } from '#/designKit/colors/Colors';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useAnimationOfCard } from '#/domain/cards/face/cardAnimations';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { useStoryIllustrationHeight } from '../storySizes';
import { KivStoryThumbnail } from './KivStoryThumbnail';

/**
 * Pixels asked for each point of screen width: 390.4 is rounded to 390 first and then requested as
 * 780.
 */
const REQUEST_SCALE = 2;

/** What stands in the upper part of a story: its picture, until its animation plays. */
export function StoryIllustration({ story }: { story: KivStory }) {
  const { width } = useDimensions();
  const height = useStoryIllustrationHeight();
  const { animation, animationLoop, image, imageResizeMode } = story.detail;
  // An animation has one of two shapes, told apart by the key it carries.
  const card = animation && 'card' in animation ? animation.card : undefined;
  // Called on every render, as hooks must be, even with no card; the result is used only when
  // there is one.
  const cardAnimation = useAnimationOfCard('creditStory', card);
  const sent = animation && 'uri' in animation ? animation.uri : undefined;

  // A story without a large picture falls back to its thumbnail, which the stage centres.
  const still = image.uri ? (
    <Image
      source={{ uri: capContentfulImageWidth(image.uri, Math.round(width) * REQUEST_SCALE) }}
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
  );

  // Only a sent animation may be cropped to fill the stage. A card, and any mode other than cover,
  // is fitted in whole.
  return (
    <LottieAnimation
      source={card ? cardAnimation : sent}
      isLooping={animationLoop}
      resizeMode={imageResizeMode === 'cover' && !card ? 'cover' : 'contain'}
      still={card ? undefined : still}
      style={[styles.stage, { height }]}
    />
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
