/*
 * A centred text input in a dashed, rounded box, with looks for errors, small type and a locked
 * state. Other input props pass straight through.
 */
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useFont } from '#/designKit/typography/useFont';

/**
 * Half of this is the corner radius, which makes the ends of the box fully round.
 */
const HEIGHT = 48;

type Props = TextInputProps & { hasError?: boolean; isTextSmall?: boolean };

/**
 * editable is taken out of the remaining props because both the input and the grey text colour
 * depend on it. Later styles win, so the caller's style can override the rest.
 */
export function TextInputWithDashbox({ hasError, isTextSmall, editable = true, style, ...input }: Props) {
  const font = useFont(isTextSmall ? 'H4LightBlack' : 'H2LightBlack');
  // Used only with the small type, where it replaces the font's own line height; the large type
  // keeps its own.
  const smallLine = useDimensions().selectOnScreenHeightSize({ LARGE: 18, MEDIUM: Spacings.M, SMALL: Spacings.M });

  return (
    <TextInput
      maxFontSizeMultiplier={MAX_TEXT_GROWTH}
      {...input}
      editable={editable}
      aria-invalid={hasError}
      placeholderTextColor={Colors.Supporting.grey700}
      style={[
        font,
        styles.box,
        isTextSmall && { lineHeight: smallLine },
        hasError && styles.error,
        !editable && styles.fixed,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    height: HEIGHT,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.XS,
    borderRadius: HEIGHT / 2,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colorOfOpacity(Colors.Primary.black, 0.2),
    backgroundColor: colorOfOpacity(Colors.Supporting.background, 0.8),
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  error: { borderColor: Colors.State.negative },
  fixed: { color: Colors.Supporting.grey400 },
});
