import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { PlatformText } from '#/designKit/text/PlatformText';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import type { FontType } from '#/designKit/typography/FontType';
import { useFont } from '#/designKit/typography/useFont';

type TextLinkProps = {
  text: ReactNode;
  onPress?: () => void;
  /** Left out, the link takes the size of the text around it and the colour of links. */
  type?: FontType;
  withUnderline?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** A link that can stand inside a sentence. */
export function TextLink({
  text,
  onPress,
  type,
  withUnderline = true,
  isDisabled = false,
  style,
  testID,
}: TextLinkProps) {
  const font = useFont(type ?? 'BodyLightBlue');
  const press = isDisabled ? undefined : () => onPress?.();

  // A browser presses only real anchors and buttons with the keyboard.
  const keyboardProps = {
    tabIndex: isDisabled ? -1 : 0,
    onKeyDown: ({ key }: { key?: string }) => key === 'Enter' && press?.(),
  } as const;

  return (
    <PlatformText
      role="link"
      aria-disabled={isDisabled}
      maxFontSizeMultiplier={MAX_TEXT_GROWTH}
      onPress={press}
      {...keyboardProps}
      style={[
        type ? font : { color: font.color },
        withUnderline && styles.underlined,
        style,
        isDisabled && styles.disabled,
      ]}
      testID={testID}
    >
      {text}
    </PlatformText>
  );
}

const styles = StyleSheet.create({
  underlined: { textDecorationLine: 'underline' },
  disabled: { color: Colors.Supporting.grey500 },
});
