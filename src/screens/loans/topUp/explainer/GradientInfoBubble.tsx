/*
 * Renders a pressable gradient pill with an icon, a text and an amount, and a pointer above or
 * below it. Pressing fades a black mask in over pill and pointer alike, and letting go fades it
 * out. The pointer settings travel as one object, which serves both the arrow and the pill's own
 * placement.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { inHkd } from '#/components/numbers/inHkd';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { GradientInfoArrow, type GradientInfoArrowProps } from './GradientInfoArrow';

const ICON_SIZE = 40;
/**
 * The mask is solid black, so at this opacity the colours beneath stay visible.
 */
const PRESSED_OPACITY = 0.3;

type Props = GradientInfoArrowProps & { icon: KivIconName; text: string; amount: number; onPress: () => void };

export function GradientInfoBubble({ icon, text, amount, onPress, ...pointer }: Props) {
  // One shared value drives both copies of the mask, which keeps pill and pointer equally dark
  // throughout the fade.
  const opacity = useSharedValue(0);
  const animatedStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const darken = (to: number) => opacity.set(withTiming(to, { duration: Theme.duration.quick }));
  // The mask is placed last inside the pill so that it covers the content as well, and the pill's
  // hidden overflow trims it to the rounded shape.
  const mask = <Animated.View style={[StyleSheet.absoluteFill, styles.mask, animatedStyle]} />;
  // Built once and placed by bottomArrow: before the pill when it points up, after it when it
  // points down.
  const arrow = <GradientInfoArrow {...pointer} mask={mask} />;

  return (
    <Pressable
      role="button"
      onPress={onPress}
      onPressIn={() => darken(PRESSED_OPACITY)}
      onPressOut={() => darken(0)}
      style={pointer.marginRight ? styles.right : styles.left}
    >
      {!pointer.bottomArrow && arrow}
      <LinearGradient colors={pointer.gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.bubble}>
        <View style={styles.icon}>
          <Icon name={icon} size={24} color={Colors.Primary.white} />
        </View>
        <View>
          <Text type="Label2LightWhite">{text}</Text>
          <Text type="Label1BoldWhite" hasTabularFigures>
            {inHkd(amount)}
          </Text>
        </View>
        <Icon name="moreInfo" size={16} color={Colors.Primary.white} />
        {mask}
      </LinearGradient>
      {pointer.bottomArrow && arrow}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.S,
    paddingRight: Spacings.M,
    borderRadius: 48,
    overflow: 'hidden',
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE, alignItems: 'center', justifyContent: 'center' },
  mask: { backgroundColor: Colors.Primary.black },
});
