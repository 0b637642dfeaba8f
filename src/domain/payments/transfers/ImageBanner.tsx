/*
 * Draws a card with a picture on the left and a title on the right, followed by a description and
 * a small button when they are given. It keeps no state: a press is handled by whatever the
 * caller's button record holds.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const IMAGE_SIZE = 80;

type Props = { title: string; description?: string; imageType: ImageType; ctaBtn?: ButtonRecord };

export function ImageBanner({ title, description, imageType, ctaBtn }: Props) {
  // An empty description must give `null`, as React Native fails on a bare string inside a `View`.
  // The record is spread last, so a `size` or `testID` in it replaces the default.
  return (
    <View style={styles.card}>
      <Image source={getImage(imageType)} style={styles.image} resizeMode="contain" aria-hidden />
      <View style={styles.texts}>
        <Text type="Label1BoldBlack">{title}</Text>
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
        {ctaBtn && (
          <View style={styles.button}>
            <Button size="SM" testID="ImageBannerBtn" {...ctaBtn} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width left beside the image, so long ones wrap. `alignSelf` keeps
 * the button from stretching across that column.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.lightRoyalPurple,
  },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  texts: { flex: 1 },
  button: { alignSelf: 'flex-start', marginTop: Spacings.S },
});
