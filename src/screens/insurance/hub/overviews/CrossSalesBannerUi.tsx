/*
 * Draws a banner that can be pressed as a whole, with a picture, a title, an optional description
 * and a chevron. The variant sets the side and size of the picture and the size of the title. The
 * caller supplies the colour and the image and handles the press.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * Side of the picture's box and least height of the card. The box has padding, so the image itself
 * is smaller; `fullSize` halves the box to 64 and drops that padding.
 */
export const CROSS_SALES_IMAGE_SIZE = 128;

type Props = {
  onPress: () => void;
  backgroundColor: string;
  /**
   * The box around the image has a fixed size, so the words stay where they are even without a
   * `uri`.
   */
  image: { uri?: string };
  /**
   * Each variant is also the name of a style below, so a new one needs an entry there.
   * `imageRight` only reverses the row; the order of the elements stays the same.
   */
  variant?: 'imageLeft' | 'imageRight' | 'fullSize';
  title?: string;
  /**
   * If empty, it isn't rendered, so no gap is left under the title.
   */
  description?: string;
};

export function CrossSalesBannerUi({
  onPress,
  backgroundColor,
  image,
  variant = 'imageLeft',
  title,
  description,
}: Props) {
  const isFullSize = variant === 'fullSize';
  return (
    <PressableOpacity inValue={0.8} onPress={onPress} viewStyle={[styles.card, styles[variant], { backgroundColor }]}>
      <View style={isFullSize ? styles.smallPicture : styles.picture}>
        <Image aria-hidden source={image} resizeMode="contain" style={styles.image} />
      </View>
      <View style={styles.words}>
        <View style={styles.texts}>
          <Text type={isFullSize ? 'H4MediumBlack' : 'Label1MediumBlack'}>{title}</Text>
          {description ? <Text type="Label2LightBlack">{description}</Text> : null}
        </View>
        <Icon name="chevronForward" size={Spacings.M} />
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    minHeight: CROSS_SALES_IMAGE_SIZE,
    borderRadius: Theme.borderRadius.xl,
    overflow: 'hidden',
  },
  imageLeft: { flexDirection: 'row', paddingRight: Spacings.M },
  imageRight: { flexDirection: 'row-reverse', paddingLeft: Spacings.L },
  fullSize: { flexDirection: 'row', gap: Spacings.M, padding: Spacings.L },
  picture: { width: CROSS_SALES_IMAGE_SIZE, height: CROSS_SALES_IMAGE_SIZE, padding: Spacings.SM },
  smallPicture: { width: CROSS_SALES_IMAGE_SIZE / 2, height: CROSS_SALES_IMAGE_SIZE / 2 },
  image: { flex: 1 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  texts: { flex: 1, gap: Spacings.XXS },
});
