import { useId } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InputWrapper } from '#/components/inputFrame/InputWrapper';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { DropDownIcon, ICON_SIZE } from '#/designKit/inputFrame/DropDownIcon';
import { getInputState } from '#/designKit/inputFrame/InputStates';
import { DEFAULT_DISABLED_FONT, DEFAULT_FONT } from '#/designKit/inputFrame/inputStyles';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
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
  /** Shares its line with another field: the text takes all of its width. */
  isNarrow?: boolean;
  iconName?: KivIconName;
  testID?: string;
};

const SIDE_OF_CHEVRON = Spacings.L + ICON_SIZE;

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
  isNarrow,
  iconName,
  testID,
}: StaticInputProps) {
  const font = isDisabled ? DEFAULT_DISABLED_FONT : DEFAULT_FONT;
  const { lineHeight } = useFont(font);
  const messageId = useId();
  const hasChevron = showDownButton && !isDisabled;

  return (
    <InputWrapper
      state={getInputState(false, Boolean(value))}
      label={placeholder}
      labelContainerStyle={[hasChevron && !value && !iconName && styles.besideChevron, isNarrow && styles.narrowLabel]}
      hasError={Boolean(errorMessage)}
      bottomText={errorMessage}
      bottomTextId={messageId}
      isDisabled={isDisabled}
      rightIcon={iconName}
      onRemove={onRemove}
      wrapperStyle={containerStyle}
      contentStyle={isNarrow && styles.narrowContent}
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
          style={StyleSheet.absoluteFill}
        />
      }
    >
      <View aria-hidden style={[styles.line, { minHeight: lineHeight }, !value && styles.empty]}>
        <Text type={font} textAlign="center">
          {value}
        </Text>
        {hasChevron && (value || !iconName) && <DropDownIcon />}
      </View>
    </InputWrapper>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  // The chevron of an empty field waits at the side, clear of the placeholder.
  empty: { justifyContent: 'flex-end' },
  besideChevron: { left: SIDE_OF_CHEVRON, right: SIDE_OF_CHEVRON },
  narrowLabel: { left: ICON_SIZE, right: ICON_SIZE },
  narrowContent: { marginLeft: 0, marginRight: 0 },
});
