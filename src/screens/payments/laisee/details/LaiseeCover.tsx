/*
 * Shows a cover at a size that follows the screen, with the greeting on a translucent panel over
 * its lower part. Cover, panel height and distance from the bottom go through the same scaling, so
 * they keep their proportions.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CoverPicture } from '../CoverPicture';

/**
 * A message that is missing, null or empty leaves out the panel altogether.
 */
export type LaiseeLook = { imageKey: string; message?: string | null };

export function LaiseeCover({ imageKey, message, imageStyle }: LaiseeLook & { imageStyle?: StyleProp<ViewStyle> }) {
  // The panel is fixed at the bottom with only a minimum height, so a longer greeting makes it
  // grow upwards, up to three lines.
  const { getResponsiveValue: scale } = useDimensions();
  return (
    <View style={styles.cover}>
      <CoverPicture imageKey={imageKey} style={[{ width: scale(284), height: scale(482) }, imageStyle]} />
      {message ? (
        <View style={[styles.message, { bottom: scale(12), minHeight: scale(57) }]}>
          <Text type="H4MediumBlack" textAlign="center" numberOfLines={3}>
            {message}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The container is as wide as the picture, so the panel's 95% follows the cover and not the
 * screen.
 */
const styles = StyleSheet.create({
  cover: { alignSelf: 'center', alignItems: 'center' },
  message: {
    position: 'absolute',
    width: '95%',
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: colorOfOpacity(Colors.Supporting.background, 0.75),
  },
});
