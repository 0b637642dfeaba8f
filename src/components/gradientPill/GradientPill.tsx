/*
 * Draws one line of text on a gradient, after an optional prefix component. The outer row lets the
 * pill be as wide as its content, up to the full width of the parent.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { gradientPillStyles } from '#/designKit/pill/gradientPillStyles';
import { Text, type TextProps } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import type { FontType } from '#/designKit/typography/FontType';

export interface GradientPillProps {
  description: string;
  gradient?: GradientColors;
  angle?: number;
  fontType?: FontType;
  /**
   * Spread after the defaults, so it can replace the font type or the limit of one line.
   */
  textProps?: Partial<TextProps>;
  prefixComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the gradient itself, after the shared pill styles, while `containerStyle` goes on the
   * row around it.
   */
  linearGradientStyle?: StyleProp<ViewStyle>;
}

export function GradientPill({
  description,
  gradient = Gradients.Main.S1BlueBlue,
  angle = 135,
  fontType = 'Label2MediumWhite',
  textProps,
  prefixComponent,
  containerStyle,
  linearGradientStyle,
}: GradientPillProps) {
  return (
    <View style={[styles.container, containerStyle]}>
      <SafeLinearGradient
        colors={gradient}
        useAngle
        angle={angle}
        style={[gradientPillStyles.gradient, styles.shrinks, linearGradientStyle]}
      >
        {prefixComponent}

        <Text type={fontType} numberOfLines={1} {...textProps}>
          {description}
        </Text>
      </SafeLinearGradient>
    </View>
  );
}

/**
 * Without `flexShrink` a long description would push the gradient past the row's `maxWidth`
 * instead of being cut off.
 */
const styles = StyleSheet.create({
  container: { flexDirection: 'row', maxWidth: '100%' },
  shrinks: { flexShrink: 1 },
});
