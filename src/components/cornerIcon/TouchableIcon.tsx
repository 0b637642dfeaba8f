/*
 * Makes an icon pressable inside a fixed square area, drawn plain or with a gradient. Its spoken
 * name is the caller's label or else the one the icon itself provides.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useIconLabel } from '#/designKit/iconButton/useIconLabel';

/**
 * The area stays at 32 whatever the icon's `size`, so a smaller icon is no harder to hit.
 */
const AREA_SIZE = 32;

interface TouchableIconProps {
  iconName: KivIconName;
  onPress: () => void;
  /** Common icons name themselves. */
  accessibilityLabel?: string;
  size?: number;
  /**
   * Used only without a `gradient`, which otherwise decides the colours.
   */
  color?: string;
  gradient?: GradientColors;
  testID?: string;
  /** Of what can be pressed. */
  rootStyle?: StyleProp<ViewStyle>;
  /**
   * Drawn after the icon within the same pressable, so pressing them also calls `onPress`.
   */
  children?: ReactNode;
}

export function TouchableIcon({
  iconName,
  onPress,
  accessibilityLabel,
  size = 24,
  color,
  gradient,
  testID,
  rootStyle,
  children,
}: TouchableIconProps) {
  // Looked up even when the caller gives a label, since a hook must run on each render.
  const iconLabel = useIconLabel(iconName);
  return (
    <PressableOpacity
      aria-label={accessibilityLabel ?? iconLabel}
      testID={testID}
      onPress={onPress}
      rootStyle={rootStyle}
      viewStyle={styles.area}
    >
      {gradient ? (
        <GradientIcon iconName={iconName} width={size} height={size} gradient={gradient} />
      ) : (
        <Icon name={iconName} size={size} color={color} />
      )}
      {children}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { width: AREA_SIZE, height: AREA_SIZE, alignItems: 'center', justifyContent: 'center' },
});
