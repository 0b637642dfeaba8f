/*
 * Draws a pressable card with a picture, a title, a description and a chevron. It holds no state
 * and leaves the meaning of a press to its parent, which lets the document screen and the product
 * screen share it.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The one size is used for width and height, so the picture is square. It falls back to 60, while
 * the product screen passes 80.
 */
type Props = { imageType: ImageType; title: string; description: string; onPress: () => void; imageSize?: number };

/** One choice of document or of product. */
export function IdDocumentType({ imageType, title, description, onPress, imageSize = 60 }: Props) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.card}>
      <Image aria-hidden source={getImage(imageType)} style={{ width: imageSize, height: imageSize }} />
      <View style={styles.texts}>
        <Text type="H4BoldBlack">{title}</Text>
        <Text type="Label2LightBlack">{description}</Text>
      </View>
      <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
    </PressableOpacity>
  );
}

/**
 * The texts take all the width left between picture and chevron, so a long description wraps and
 * the chevron stays at the edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    marginHorizontal: Spacings.L,
    marginTop: Spacings.SM,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  texts: { flex: 1, gap: Spacings.XXS },
});
