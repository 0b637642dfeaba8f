/*
 * Draws a rounded, bordered box with the plan's gradient behind its children, and turns the
 * remaining props into spacing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Gradients } from '#/designKit/colors/Gradients';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';

type Props = SpacingProps & { borderColor?: string; children: ReactNode };

/** The dark frame around what belongs to the plan. */
export function KivPlusContentBox({
  borderColor = ColorsHex.GRADIENT_KIV_PLUS_BENEFITS_PILL_1,
  children,
  ...spacing
}: Props) {
  // The gradient comes before the children because later siblings are painted on top. Being
  // absolutely placed, it takes no room, so the children and the padding set the size.
  return (
    <View style={[styles.box, { borderColor }, getSpacingStyle(spacing)]}>
      <SafeLinearGradient colors={Gradients.KivPlus.Fill} useAngle angle={59} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

/**
 * Hiding the overflow clips the gradient to the rounded corners.
 */
const styles = StyleSheet.create({ box: { overflow: 'hidden', borderWidth: 1, borderRadius: 24 } });
