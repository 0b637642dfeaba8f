import './texts';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useLoop } from '#/platform/animation/useLoop';

const RIPPLE_TIME = 1800;
/** A lower window has room for the words alone. */
const LOWEST_WITH_PICTURE = 480;

type Props = { name?: string | null; status?: string; isRinging?: boolean };

/** Who is being called, with a ripple that says the call is ringing. */
export function CallAvatar({ name, status, isRinging = true }: Props) {
  const t = useTranslation();
  const { height, getResponsiveValue } = useDimensions();
  const hasPicture = height >= LOWEST_WITH_PICTURE;
  const side = getResponsiveValue(104);
  const disc = { width: side, height: side, borderRadius: side / 2 };

  const phase = useLoop(RIPPLE_TIME);
  const ripple = useAnimatedStyle(() => ({
    opacity: 0.25 * (1 - phase.get()),
    transform: [{ scale: 1 + 0.4 * phase.get() }],
  }));

  return (
    <View style={styles.column}>
      {hasPicture && isRinging && <Animated.View style={[styles.disc, styles.ripple, disc, ripple]} />}
      {hasPicture && (
        <View style={[styles.disc, disc]}>
          <Icon name="headset" size={getResponsiveValue(53)} color={Colors.Primary.white} />
        </View>
      )}
      <Text type="H3BoldBlack" role="heading" textAlign="center" mt={hasPicture ? 'L' : undefined}>
        {name ?? t('contactService.call.customerCare')}
      </Text>
      <Text type="Label1LightGrey700" aria-live="polite" mt="XS">
        {status ?? t('contactService.call.waiting')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Primary.brand },
  ripple: { position: 'absolute', top: 0 },
});
