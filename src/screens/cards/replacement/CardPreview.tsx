import { Image, StyleSheet, View } from 'react-native';
import { ProductRef } from '#/core/graphql/schema.generated';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getCardFace } from '#/domain/cards/data/cardLooks';
import { CardMarks } from '#/domain/cards/face/CardMarks';

type Props = { name?: string; cardType?: ProductRef; size?: 'default' | 'small' };

export function CardPreview({ name = '', cardType = ProductRef.PlasticCard, size = 'default' }: Props) {
  const face = getCardFace(cardType);
  return (
    <View style={[styles.frame, styles[size], Shadows.moduleBackgroundShadow]}>
      {face && <Image source={getImage(face)} resizeMode="cover" aria-hidden style={styles.face} />}
      <CardMarks />
      <View style={[styles.name, cardType === ProductRef.MetalCardV2 ? styles.topRight : styles.bottomLeft]}>
        <Text type="BodyMediumWhite" allowFontScaling={false} numberOfLines={1}>
          {name}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    aspectRatio: 1.589,
    alignSelf: 'center',
    marginBottom: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.black,
  },
  default: { width: '100%' },
  small: { width: 265, maxWidth: '100%' },
  face: { width: '100%', height: '100%', borderRadius: Theme.borderRadius.l },
  name: { position: 'absolute', maxWidth: '70%' },
  topRight: { top: Spacings.M, right: Spacings.M },
  bottomLeft: { bottom: Spacings.M, left: Spacings.M },
});
