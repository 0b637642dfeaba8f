/*
 * Draws a pressable pill with a gradient icon and label, and darkens it while it is held down. The
 * caller supplies the icon, the text and the action; the gradient is fixed.
 */
import { Pressable, StyleSheet } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { GradientText } from '#/designKit/text/GradientText';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { iconName: KivIconName; label: string; onPress: () => void };

/** A compact button whose icon and label are drawn in the colours of credit. */
export function GradientForegroundButton({ iconName, label, onPress }: Props) {
  // The wrapper around onPress keeps the press event from reaching the caller's function. The
  // label is also given as aria-label, so screen readers have it whatever GradientText exposes.
  // The overlay is the last child and is therefore painted over the icon and text.
  return (
    <Pressable role="button" aria-label={label} onPress={() => onPress()} style={styles.button}>
      {({ pressed }) => (
        <>
          <TouchTarget />
          <GradientIcon iconName={iconName} width={20} height={20} gradient={Gradients.Text.Credit} />
          <GradientText type="Label1BoldBlack" colors={Gradients.Text.Credit}>
            {label}
          </GradientText>
          {pressed && <PressableOverlay color={Colors.Primary.black} opacity={0.15} />}
        </>
      )}
    </Pressable>
  );
}

/**
 * A radius of half the height makes the ends fully round, so the two have to change together.
 */
const styles = StyleSheet.create({
  button: {
    height: Spacings.XXL,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    marginVertical: Spacings.M,
    borderRadius: Spacings.XXL / 2,
    backgroundColor: Colors.Supporting.grey100,
  },
});
