/*
 * Draws one offer as a row: an icon on a small gradient disc, then the title in at most two lines.
 * Icon, gradient and direction have fallbacks, so a caller needs to give only the title.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { GRADIENT_COLORS_MAP, type GradientName } from '#/designKit/gradientView/gradientNames';
import { Icon } from '#/designKit/icon/Icon';
import { isKivIcon } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';

const DISC_SIZE = 20;

type Props = { icon?: string; title: string; gradient?: GradientName; reverseGradient?: boolean };

/**
 * Called without a value it runs from top left to bottom right, and true swaps the two ends.
 */
const getGradient = (isReversed = false) =>
  getGradientPoints(isReversed ? 'bottomRightToTopLeft' : 'topLeftToBottomRight');

/** One offer on a merchant's card. */
export function MerchantOfferType({ icon = 'link', title, gradient = 'S1BlueBlue', reverseGradient }: Props) {
  // The icon may be any string, so isKivIcon checks it before Icon gets it. An unknown name ends
  // as 'link', just like a missing one.
  return (
    <View style={styles.row}>
      <SafeLinearGradient colors={GRADIENT_COLORS_MAP[gradient]} {...getGradient(reverseGradient)} style={styles.disc}>
        <Icon name={isKivIcon(icon) ? icon : 'link'} size={14} color={Colors.Primary.white} />
      </SafeLinearGradient>
      <View style={styles.title}>
        <Text type="Label2MediumBlack" numberOfLines={2}>
          {title}
        </Text>
      </View>
    </View>
  );
}

/**
 * Half of DISC_SIZE, 10, rounds the square of 20 into a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, marginTop: 6 },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC_SIZE / 2,
    overflow: 'hidden',
  },
  title: { flex: 1 },
});
