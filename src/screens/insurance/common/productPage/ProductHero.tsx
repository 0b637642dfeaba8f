/*
 * Sets a page heading beside a square product picture. The title and description pass straight
 * through to PageHeading.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';

const PICTURE_SIZE = 96;

export function ProductHero({ picture, ...heading }: { title: string; description: string; picture: ImageType }) {
  // The picture is hidden from screen readers, and "contain" fits it whole into the square without
  // cropping. The heading takes the remaining width and wraps there.
  return (
    <View style={styles.hero}>
      <View style={styles.heading}>
        <PageHeading {...heading} />
      </View>
      <Image aria-hidden source={getImage(picture)} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  heading: { flex: 1 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
});
