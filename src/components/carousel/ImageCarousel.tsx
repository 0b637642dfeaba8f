/*
 * Puts each image on a centred page of its own and leaves the paging and the height to
 * `HorizontalAutoHeightCarousel`.
 */
import { StyleSheet, View } from 'react-native';
import { AutoHeightImage, type AutoHeightImageProps } from './AutoHeightImage';
import { HorizontalAutoHeightCarousel } from './HorizontalAutoHeightCarousel';

interface ImageCarouselProps {
  /**
   * Keys must differ, since the carousel keeps the measured heights by them.
   */
  images: readonly (Pick<AutoHeightImageProps, 'source' | 'accessibilityLabel'> & { key: string })[];
  width: number;
  /**
   * Less than `width` leaves equal room on both sides of the picture.
   */
  imageWidth?: number;
}

export function ImageCarousel({ images, width, imageWidth = width }: ImageCarouselProps) {
  const pages = images.map(({ key, ...image }) => ({
    key,
    content: (
      <View style={styles.page}>
        <AutoHeightImage {...image} width={imageWidth} />
      </View>
    ),
  }));
  return <HorizontalAutoHeightCarousel pages={pages} width={width} />;
}

const styles = StyleSheet.create({ page: { alignItems: 'center' } });
