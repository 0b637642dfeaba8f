/*
 * Draws a rounded, pressable pill with an optional picture before its text and an icon after it.
 * The caller supplies the text and the action, and may override the look. While disabled it
 * ignores presses and fades, but stays in the layout so that nothing around it jumps.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export type LoanPillProps = {
  text: string;
  onPress: () => void;
  /**
   * Left out, it becomes a chevron; null shows no icon, since a default applies to undefined
   * alone.
   */
  icon?: KivIconName | null;
  picture?: ReactNode;
  /** What it leads to is still on its way. It keeps its room. */
  isDisabled?: boolean;
  /**
   * Comes last in the style list, so it wins over the pill's own styles, the faded opacity
   * included.
   */
  style?: StyleProp<ViewStyle>;
};

/** A small link to more about a loan. */
export function LoanPill({ text, onPress, icon = 'chevronForward', picture, isDisabled, style }: LoanPillProps) {
  return (
    <PressableOpacity
      onPress={onPress}
      disabled={isDisabled}
      rootStyle={styles.root}
      viewStyle={[styles.pill, isDisabled && styles.faint, style]}
    >
      {picture}
      <Text type="Label2LightBlack" textAlign="center">
        {text}
      </Text>
      {icon && <Icon name={icon} size={16} />}
    </PressableOpacity>
  );
}

/**
 * The root is centred and capped at its parent's width, so a long text can't push the pill beyond
 * it.
 */
const styles = StyleSheet.create({
  faint: { opacity: 0.6 },
  root: { alignSelf: 'center', maxWidth: '100%' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingVertical: Spacings.XS,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
});
