/*
 * Wraps the gradient pill with a fixed look that callers can adjust, among others through spacing
 * props such as marginTop.
 */
import { StyleSheet } from 'react-native';
import { GradientPill, type GradientPillProps } from '#/components/gradientPill/GradientPill';
import { Gradients } from '#/designKit/colors/Gradients';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';

/** Marks what the card scheme pays for. */
export function MastercardRewardPill({
  containerStyle,
  linearGradientStyle,
  textProps,
  ...props
}: GradientPillProps & SpacingProps) {
  // The order decides who wins. Props spread after gradient and fontType can replace them, while
  // textProps and both styles are taken out beforehand and merged, so a caller's values override
  // single defaults without losing the rest.
  return (
    <GradientPill
      gradient={Gradients.KivPicks.Pill}
      fontType="Label2MediumBlack"
      {...props}
      textProps={{ mx: 'XXS', ...textProps }}
      containerStyle={[styles.container, getSpacingStyle(props), containerStyle]}
      linearGradientStyle={[styles.gradient, linearGradientStyle]}
    />
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'flex-start' },
  gradient: { paddingVertical: Spacings.XS, paddingHorizontal: Spacings.S, borderRadius: Spacings.XXL },
});
