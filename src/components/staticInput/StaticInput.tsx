import { useId } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InputWrapper } from '#/components/inputFrame/InputWrapper';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getInputState } from '#/designKit/inputFrame/InputStates';
import { DISABLED_FIELD_FONT, FIELD_FONT } from '#/designKit/inputFrame/inputStyles';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';

export type StaticInputProps = {
  placeholder?: string;
  value?: string;
  onPress?: () => void;
  /** Shows a clear button. */
  onRemove?: () => void;
  isDisabled?: boolean;
  errorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  showDownButton?: boolean;
  iconName?: KivIconName;
  testID?: string;
};

/** Looks like a text field, shows a chosen value and opens a picker. */
export function StaticInput({
  placeholder,
  value,
  onPress,
  onRemove,
  isDisabled,
  errorMessage,
  containerStyle,
  showDownButton = true,
  iconName,
  testID,
}: StaticInputProps) {
  const font = isDisabled ? DISABLED_FIELD_FONT : FIELD_FONT;
  const { lineHeight } = useFont(font);
  const messageId = useId();

  return (
    <InputWrapper
      state={getInputState(false, Boolean(value))}
      label={placeholder}
      hasError={Boolean(errorMessage)}
      bottomText={errorMessage}
      bottomTextId={messageId}
      isDisabled={isDisabled}
      rightIcon={iconName ?? (showDownButton && !isDisabled ? 'chevronDown' : undefined)}
      onRemove={onRemove}
      wrapperStyle={containerStyle}
      // The clear button lies beside the press area, not in it: a button cannot hold another.
      pressArea={
        <Pressable
          role="button"
          aria-label={[placeholder, value].filter(Boolean).join(', ')}
          aria-haspopup="dialog"
          aria-describedby={errorMessage && messageId}
          disabled={isDisabled}
          onPress={() => onPress?.()}
          testID={testID}
          style={[StyleSheet.absoluteFill, styles.pressArea]}
        />
      }
    >
      <View aria-hidden style={[styles.line, { minHeight: lineHeight }]}>
        <Text type={font}>{value}</Text>
      </View>
    </InputWrapper>
  );
}

const styles = StyleSheet.create({
  // The focus ring follows the corners.
  pressArea: { borderRadius: Theme.borderRadius.l },
  line: { pointerEvents: 'none' },
});
