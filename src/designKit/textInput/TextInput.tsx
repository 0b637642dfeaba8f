/*
 * Combines the platform's input with the kit's frame, which shows the label, the state, the icon
 * and a line of text below. The value stays with the parent. Focus is tracked by `useInputFocus`,
 * whose `focus` also serves the press area around the input, and a multiline input passes its text
 * on to be fitted in height.
 */
import { type ReactNode, useId } from 'react';
import {
  TextInput as PlatformInput,
  type TextInputProps as PlatformInputProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { FocusArea } from '#/designKit/inputFrame/FocusArea';
import { getInputState } from '#/designKit/inputFrame/InputStates';
import { InputWrapper } from '#/designKit/inputFrame/InputWrapper';
import {
  DEFAULT_DISABLED_FONT,
  DEFAULT_FONT,
  inputStyles,
  PLATFORM_INPUT_PROPS,
  RIGHT_ICON_SIZE,
} from '#/designKit/inputFrame/inputStyles';
import { type InputRef, useInputFocus } from '#/designKit/inputFrame/useInputFocus';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { useTextGrowth } from '#/designKit/text/useTextGrowth';
import { useFont } from '#/designKit/typography/useFont';
import { useGrowingInput } from './useGrowingInput';

export type TextInputProps = Omit<PlatformInputProps, 'style' | 'editable' | 'children'> & {
  title?: string;
  errorMessage?: string;
  helperText?: string;
  successMessage?: string;
  /** The error's colours without a message. */
  addsErrorStyling?: boolean;
  shouldExpandOnError?: boolean;
  isLoading?: boolean;
  isDisabled?: boolean;
  isEditable?: boolean;
  inputRef?: InputRef;
  rightIcon?: KivIconName;
  /** For screen readers, where the icon does not name itself. */
  rightIconLabel?: string;
  onPressRightIcon?: () => void;
  onSubmit?: () => void;
  onEndOfEditing?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
};

export function TextInput({
  title,
  value,
  errorMessage,
  helperText,
  successMessage,
  addsErrorStyling,
  shouldExpandOnError,
  isLoading,
  isDisabled,
  isEditable = true,
  inputRef,
  rightIcon,
  rightIconLabel,
  onPressRightIcon,
  onSubmit,
  onEndOfEditing,
  onFocus,
  onBlur,
  containerStyle,
  textInputStyle,
  placeholder,
  children,
  ...platformProps
}: TextInputProps) {
  const { input, isFocused, inputProps, focus } = useInputFocus({
    ref: inputRef,
    onFocus,
    // Browsers have no event of their own for the end of editing.
    onBlur: (event) => {
      // The caller's blur handler runs first, then the end of editing, on every blur, even if the
      // text did not change.
      onBlur?.(event);
      onEndOfEditing?.();
    },
  });
  // Undefined turns the growing off for a single line, while an empty multiline input still passes
  // a text and is measured.
  useGrowingInput(input, platformProps.multiline ? (value ?? '') : undefined);
  // On iOS a line height pushes the text of a single line out of its box.
  const { lineHeight, ...font } = useFont(isDisabled ? DEFAULT_DISABLED_FONT : DEFAULT_FONT);
  // A single line gets a fixed height in place of the line height, so it has to grow with the
  // text: a line height of 20 at a font scale of 1.5 gives 20 × 1.2 = 24, as growth is capped.
  const height = lineHeight * useTextGrowth();
  const { accent } = useGroundColors();
  const hasError = Boolean(errorMessage || addsErrorStyling);
  // Only one message fits below the input: an error hides a success message, and either hides the
  // helper text. An empty string counts as no message.
  const bottomText = errorMessage || successMessage || helperText;
  // Ties the input to the text below it, so that a screen reader can read the message as the
  // input's description.
  const bottomTextId = useId();

  // Without a handler the icon is mere decoration. The button is switched off by `isDisabled` but
  // not by `isEditable`, so it still works in a field that can only be read.
  const icon =
    rightIcon &&
    (onPressRightIcon ? (
      <IconButton
        icon={rightIcon}
        size={RIGHT_ICON_SIZE}
        aria-label={rightIconLabel}
        disabled={isDisabled}
        onPress={onPressRightIcon}
      />
    ) : (
      <Icon name={rightIcon} size={RIGHT_ICON_SIZE} />
    ));

  // The order of the props matters: `platformProps` may replace the label and the submit handler
  // above them, but not what follows, such as `value` and `readOnly`. The placeholder waits for
  // the focus when there is a title.
  return (
    <InputWrapper
      state={getInputState(isFocused && !isDisabled, Boolean(value))}
      label={title}
      isLabelRaised={hasError && shouldExpandOnError}
      hasError={hasError}
      hasSuccess={Boolean(successMessage)}
      isDisabled={isDisabled}
      isLoading={isLoading}
      bottomText={bottomText}
      bottomTextId={bottomTextId}
      rightElement={icon}
      pressArea={!isDisabled && <FocusArea onPress={focus} />}
      wrapperStyle={containerStyle}
    >
      <PlatformInput
        aria-label={title}
        aria-disabled={isDisabled}
        aria-invalid={hasError}
        aria-describedby={bottomText && bottomTextId}
        onSubmitEditing={onSubmit && (() => onSubmit())}
        {...platformProps}
        {...PLATFORM_INPUT_PROPS}
        {...inputProps}
        cursorColor={accent}
        selectionColor={accent}
        value={value}
        placeholder={isFocused || !title ? placeholder : undefined}
        readOnly={isDisabled || !isEditable || platformProps.readOnly}
        style={[
          inputStyles.bare,
          styles.text,
          font,
          platformProps.multiline ? { lineHeight } : { height },
          textInputStyle,
        ]}
      />
      {children}
    </InputWrapper>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
