import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { InputWrapper } from '#/components/inputFrame/InputWrapper';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getFieldFont, useIsBoxed } from '#/designKit/inputFrame/BoxedFields';
import { DropDownIcon, ICON_SIZE } from '#/designKit/inputFrame/DropDownIcon';
import { getInputState } from '#/designKit/inputFrame/InputStates';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';

export type StaticInputProps = {
  placeholder?: string;
  placeholderTextAlign?: TextStyle['textAlign'];
  value?: string;
  onPress?: () => void;
  /** Shows a clear button. */
  onRemove?: () => void;
  isCentered?: boolean;
  isDisabled?: boolean;
  errorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Lets a value use the field's whole width. */
  hasNoSidePadding?: boolean;
  showDownButton?: boolean;
  iconName?: KivIconName;
  testID?: string;
};

const SIDE_OF_CHEVRON = Spacings.L + ICON_SIZE;

/** Looks like a text field, shows a chosen value and opens a picker. */
export function StaticInput({
  placeholder,
  placeholderTextAlign,
  value,
  onPress,
  onRemove,
  isCentered = true,
  isDisabled,
  errorMessage,
  containerStyle,
  hasNoSidePadding,
  showDownButton = true,
  iconName,
  testID,
}: StaticInputProps) {
  const isBoxed = useIsBoxed();
  const font = getFieldFont(isBoxed, isDisabled);
  const { lineHeight } = useFont(font);
  const textAlign = isCentered && !isBoxed ? 'center' : 'left';
  const hasChevron = showDownButton && !isDisabled;

  return (
    <InputWrapper
      state={getInputState(false, Boolean(value))}
      label={placeholder}
      labelTextAlign={placeholderTextAlign ?? textAlign}
      labelContainerStyle={hasChevron && !isBoxed && !value && !iconName && styles.besideChevron}
      hasError={Boolean(errorMessage)}
      bottomText={errorMessage}
      isDisabled={isDisabled}
      rightIcon={iconName ?? (isBoxed && hasChevron ? 'chevronDown' : undefined)}
      onRemove={onRemove}
      wrapperStyle={containerStyle}
      contentStyle={Boolean(hasNoSidePadding && value) && !isBoxed && styles.wide}
      // The clear button lies beside the press area, not in it: a button cannot hold another.
      pressArea={
        <Pressable
          role="button"
          aria-label={[placeholder, value].filter(Boolean).join(', ')}
          aria-haspopup="dialog"
          disabled={isDisabled}
          onPress={() => onPress?.()}
          testID={testID}
          style={[StyleSheet.absoluteFill, isBoxed && styles.boxed]}
        />
      }
    >
      <View
        aria-hidden
        style={[
          styles.line,
          { minHeight: lineHeight },
          textAlign === 'center' && styles.centred,
          !value && styles.empty,
        ]}
      >
        <Text type={font} textAlign={textAlign}>
          {value}
        </Text>
        {hasChevron && !isBoxed && (value || !iconName) && <DropDownIcon />}
      </View>
    </InputWrapper>
  );
}

const styles = StyleSheet.create({
  // The focus ring follows the corners.
  boxed: { borderRadius: Theme.borderRadius.l },
  line: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  wide: { marginLeft: 0, marginRight: 0 },
  centred: { justifyContent: 'center' },
  // The chevron of an empty field waits at the side, clear of the placeholder.
  empty: { justifyContent: 'flex-end', marginRight: -Spacings.XS },
  besideChevron: { left: SIDE_OF_CHEVRON, right: SIDE_OF_CHEVRON },
});
