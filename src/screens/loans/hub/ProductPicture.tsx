/*
 * Centres a 40 by 40 product image in a rounded 63 by 63 tile, and hides the image from screen
 * readers, so the text beside it has to name the product.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Theme } from '#/designKit/theme/Theme';

export function ProductPicture({ image }: { image: ImageType }) {
  return (
    <View style={styles.picture}>
      <Image aria-hidden source={getImage(image)} style={styles.image} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: 63,
    height: 63,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  image: { width: 40, height: 40 },
});
