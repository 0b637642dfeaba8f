/*
 * Draws the picture behind a card, cut to rounded corners. One variant works out its size from the
 * screen and the card geometry, the other takes the size of its parent. Both hide the picture from
 * screen readers, as it carries no information.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useImages } from '#/designKit/theme/useImages';
import { CARD_HEIGHT, getCardWidth } from '../wallet/cardGeometry';

/**
 * Both sizes are optional; without them the picture is as large as a standard card.
 */
type Props = { imageType: ImageType; imageWidth?: number; imageHeight?: number };

export function FeatureCardBackground({ imageType, imageWidth, imageHeight = CARD_HEIGHT }: Props) {
  const { width } = useDimensions();
  const images = useImages();
  // The width follows the current window, so the picture is resized when the window changes. Only
  // a missing `imageWidth` falls back to the card width; a width of 0 is kept.
  const size = { width: imageWidth ?? getCardWidth(width), height: imageHeight };
  return (
    <View style={styles.container}>
      <Image aria-hidden source={images?.getImage(imageType)} resizeMode="cover" style={[styles.picture, size]} />
    </View>
  );
}

/** Fills its place. */
export function KivPlusFeatureCardBackground({ imageType }: Pick<Props, 'imageType'>) {
  // The images may not be there yet. The source is then undefined and the container stays empty,
  // but keeps its size.
  const images = useImages();
  return (
    <View style={[styles.container, styles.fill]}>
      <Image
        aria-hidden
        source={images?.getImage(imageType)}
        resizeMode="cover"
        style={[styles.picture, styles.fill]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden', borderRadius: Theme.borderRadius.l },
  picture: { borderRadius: Theme.borderRadius.l },
  fill: { width: '100%', height: '100%' },
});
