import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import {
  getUnderlineColor,
  inputStyles,
  PLATFORM_INPUT_PROPS,
  UNDERLINE_WIDTH,
} from '#/designKit/inputFrame/inputStyles';
import type { InputRef } from '#/designKit/inputFrame/useInputFocus';
import { useTextGrowth } from '#/designKit/text/useTextGrowth';
import { useFont } from '#/designKit/typography/useFont';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

const TEXT_BOTTOM_INSET = 7;

type Props = TextInputProps & { isFocused: boolean; ref?: InputRef };

export function SectionInput({ isFocused, style, ...props }: Props) {
  const { lineHeight, ...font } = useFont('H3LightBlack');
  const frame = {
    height: lineHeight * useTextGrowth() + TEXT_BOTTOM_INSET + UNDERLINE_WIDTH,
    borderBottomColor: getUnderlineColor(isFocused),
  };
  return (
    <TextInput
      {...PLATFORM_INPUT_PROPS}
      autoCapitalize={IS_ANDROID ? 'sentences' : 'characters'}
      autoComplete="off"
      autoCorrect={false}
      {...props}
      style={[inputStyles.bare, font, styles.input, frame, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: { textAlign: 'center', paddingBottom: TEXT_BOTTOM_INSET, borderBottomWidth: UNDERLINE_WIDTH },
});
