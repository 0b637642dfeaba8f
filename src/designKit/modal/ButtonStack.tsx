/*
 * Stacks up to three buttons with an even gap, under optional content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SurfaceTheme } from '#/designKit/theme/types';

/**
 * The theme goes to all the buttons, but each record is spread after it, so a field of the same
 * name in a record wins.
 */
type Props = {
  primary?: ButtonRecord;
  secondary?: ButtonRecord;
  tertiary?: ButtonRecord;
  theme?: SurfaceTheme;
  style?: StyleProp<ViewStyle>;
  /** Shown above the buttons. */
  children?: ReactNode;
};

/** The buttons at the foot of an overlay, the main one first. Takes no space without any. */
export function ButtonStack({ primary, secondary, tertiary, theme, style, children }: Props) {
  // Without content there is no view at all, so a margin or padding in the caller's style leaves
  // no empty strip.
  if (!primary && !secondary && !tertiary && !children) return null;

  return (
    <View style={[styles.stack, style]}>
      {children}
      {primary && <Button type="primary" theme={theme} {...primary} />}
      {secondary && <Button type="secondary" theme={theme} {...secondary} />}
      {tertiary && <Button type="tertiary" theme={theme} {...tertiary} />}
    </View>
  );
}

const styles = StyleSheet.create({ stack: { gap: Spacings.S } });
