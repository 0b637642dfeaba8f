/*
 * Lays out a pressable banner: title and subtitle on the left, an image on the right, and a large
 * gradient disc behind the image that runs off the card's edge. The disc comes first in the row
 * because later siblings are painted over it. Sizes come from the responsive style sheet, while
 * texts, gradient and image are chosen by the caller.
 */
import { Image, View } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Gradients, type GradientsTextTypes } from '#/designKit/colors/Gradients';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = {
  title: string;
  subtitle: string;
  gradient: GradientsTextTypes;
  imageType: ImageType;
  onPress: () => void;
};

export function GradientBanner({ title, subtitle, gradient, imageType, onPress }: Props) {
  const styles = useStyles();
  return (
    <Card disableShadow onPress={onPress}>
      <View style={styles.row}>
        <SafeLinearGradient colors={Gradients.Text[gradient]} useAngle angle={135} style={styles.disc} />
        <View style={styles.texts}>
          <Text type="H4BoldBlack">{title}</Text>
          <Text type="Label1LightGrey700">{subtitle}</Text>
        </View>
        <View style={styles.imageColumn}>
          <Image aria-hidden source={getImage(imageType)} resizeMode="contain" style={styles.image} />
        </View>
      </View>
    </Card>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => {
  // A minimum only: longer texts make the row grow, but the disc stays placed by this value.
  const minHeight = getResponsiveValue(119, 'height');
  // Larger than the row on purpose. Before scaling, top is (119 - 164) / 2 = -22.5, so the disc
  // sticks out 22.5 above and below a row of minimum height, and the row's hidden overflow cuts it
  // off.
  const diameter = getResponsiveValue(164);
  const imageSide = getResponsiveValue(99, 'height');
  return {
    row: {
      minHeight,
      flexDirection: 'row',
      paddingLeft: Spacings.ML,
      borderRadius: Theme.borderRadius.xl,
      overflow: 'hidden',
    },
    disc: {
      position: 'absolute',
      top: (minHeight - diameter) / 2,
      right: -getResponsiveValue(39),
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
    },
    texts: {
      flex: 2,
      justifyContent: 'center',
      gap: Spacings.XS,
      paddingVertical: getResponsiveValue(Spacings.ML, 'height'),
      paddingRight: Spacings.L,
    },
    imageColumn: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: getResponsiveValue(10) },
    image: { width: imageSide, height: imageSide },
  };
});
