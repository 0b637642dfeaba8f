/*
 * Lays out a white card for one loan or application: a product name that can be pressed, a title,
 * a description, a button and a picture, over a faint glow in the corner. It decides nothing
 * itself. Texts and both press actions come from the caller, and only the product name is looked
 * up here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { RadialGradient } from '#/components/gradientShapes/RadialGradient';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { LoanProductType } from '#/domain/credit/lendingTypes';
import { getLoanProductNameKey } from '#/domain/loans/documents/getLoanProductNameKey';

/**
 * Used for drawing the glow and for placing it, so the centre of the glow stays where it is when
 * the radius changes.
 */
const CIRCULAR_GRADIENT_RADIUS = 160;

/**
 * The header and the button have separate actions, as they may lead to different places. `title`,
 * `description` and the button's label arrive translated, while the product type is turned into a
 * name here.
 */
type Props = {
  title: string;
  description: string;
  bannerImage: ImageType;
  ctaButton: { label: string; onPress: () => void };
  loanTypeHeader: { loanProductType: LoanProductType; onPress: () => void };
};

/**
 * The glow is rendered first so that it lies behind the header and the text.
 */
export function BorrowingHubLoanStatusBanner({ title, description, bannerImage, ctaButton, loanTypeHeader }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.card}>
      <RadialGradient
        color={Colors.Supporting.lightRoyalPurple}
        radius={CIRCULAR_GRADIENT_RADIUS}
        style={styles.glow}
      />
      <PressableOpacity onPress={loanTypeHeader.onPress} viewStyle={styles.header}>
        <Text type="Label2MediumGrey700">{t(getLoanProductNameKey(loanTypeHeader.loanProductType))}</Text>
        <Icon name="chevronForward" size={12} color={Colors.Supporting.grey700} />
      </PressableOpacity>
      <View style={styles.body}>
        <View style={styles.texts}>
          <Text type="H4BoldBlack">{title}</Text>
          <Text type="Label1LightGrey700" mb="SM">
            {description}
          </Text>
          <Button size="SM" {...ctaButton} />
        </View>
        <Image aria-hidden source={getImage(bannerImage)} style={styles.image} />
      </View>
    </View>
  );
}

/**
 * With a radius of 160 the glow gets right = 40 - 160 = -120 and bottom = -20 - 160 = -180. Its
 * centre is then 40 inside the right edge and 20 below the card, so only the upper part shows.
 * `overflow: 'hidden'` on the card cuts off the rest.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    overflow: 'hidden',
    padding: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  glow: { position: 'absolute', right: 40 - CIRCULAR_GRADIENT_RADIUS, bottom: -20 - CIRCULAR_GRADIENT_RADIUS },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, paddingBottom: Spacings.S },
  body: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  texts: { flex: 1, alignItems: 'flex-start' },
  image: { width: 80, height: 80 },
});
