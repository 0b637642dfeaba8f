import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Button } from '#/designKit/button/Button';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { useDimensions } from '#/designKit/theme/useDimensions';

export type RenderActionButton = (look: { isDark: boolean }) => ReactNode;

type FloatingProps = { renderActionButton: RenderActionButton; theme: SurfaceTheme };

export function CardFloatingButton({ renderActionButton, theme }: FloatingProps) {
  return <View style={styles.floating}>{renderActionButton({ isDark: theme === 'dark' })}</View>;
}

type MessageProps = {
  title: string;
  hint: string;
  onRetry: () => void;
  retryBtnLabel: string;
  renderActionButton?: RenderActionButton;
  theme: SurfaceTheme;
};

export function CardMessage({ title, hint, onRetry, retryBtnLabel, renderActionButton, theme }: MessageProps) {
  const isDark = theme === 'dark';
  return (
    <View style={styles.message}>
      <Text type={isDark ? 'H4BoldWhite' : 'H4BoldBlack'} textAlign="center" allowFontScaling={false}>
        {title}
      </Text>
      <Text type={isDark ? 'Label2LightWhite' : 'Label2LightBlack'} textAlign="center" mt="XS" allowFontScaling={false}>
        {hint}
      </Text>
      <View style={styles.buttons}>
        <ViewDetailsButton label={retryBtnLabel} onPress={onRetry} theme={theme} />
        {renderActionButton?.({ isDark })}
      </View>
    </View>
  );
}

type ButtonProps = { label: string; onPress: () => void; theme: SurfaceTheme };

export const ViewDetailsButton = (props: ButtonProps) => <Button type="secondary" size="SM" {...props} />;

/** Its arrow shrinks and turns round as the card slides. */
export function SlidableViewDetailsButton({
  iconScaleValue,
  label,
  onPress,
  theme,
}: ButtonProps & { iconScaleValue: SharedValue<number> }) {
  const size = useDimensions().selectOnScreenHeightSize({ LARGE: 32, MEDIUM: 30, SMALL: 28 });
  const color = theme === 'dark' ? Colors.Primary.white : Colors.Primary.black;
  const flip = useAnimatedStyle(() => ({ transform: [{ scaleX: iconScaleValue.get() }] }));
  const circle = { width: size, height: size, borderRadius: size / 2, borderColor: color };

  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.circle, circle, pressed && styles.pressed]}
    >
      <TouchTarget />
      <Animated.View style={flip}>
        <Icon name="chevronBack" size={16} color={color} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: Spacings.M, bottom: Spacings.M, zIndex: 1 },
  message: { alignItems: 'center', paddingHorizontal: Spacings.M },
  buttons: { flexDirection: 'row', gap: Spacings.S, marginTop: Spacings.S },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  pressed: { backgroundColor: colorOfOpacity(Colors.Primary.black, 0.15) },
});
