import { useId, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { InputWrapper, type InputWrapperProps } from '#/components/inputFrame/InputWrapper';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { DropDownIcon } from '#/designKit/inputFrame/DropDownIcon';
import { FocusArea } from '#/designKit/inputFrame/FocusArea';
import { getInputState } from '#/designKit/inputFrame/InputStates';
import {
  DEFAULT_DISABLED_FONT,
  DEFAULT_FONT,
  inputStyles,
  PLATFORM_INPUT_PROPS,
} from '#/designKit/inputFrame/inputStyles';
import { type InputRef, useInputFocus } from '#/designKit/inputFrame/useInputFocus';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { useTextGrowth } from '#/designKit/text/useTextGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useFont } from '#/designKit/typography/useFont';
import { toPlainText } from '#/platform/keyboard/plainText';
import { CountryCodeDrawer } from './CountryCodeDrawer';
import { splitFormattedPhoneNumber } from './formatPhoneNumber';
import './texts';

/** From the edge of the field to the number. */
export const COUNTRY_CODE_CONTAINER_WIDTH = 158;

const CODE_BOX_WIDTH = 105;
const MAX_DIGITS = 14;
const SLIDE = { duration: 500, easing: Easing.inOut(Easing.quad) };

export type PhoneNumberInputAttributes = Pick<InputWrapperProps, 'label' | 'isDisabled' | 'isLoading' | 'rightIcon'> & {
  /** Digits only. */
  phoneNumber: string;
  /** A number may bring another dialling code with it: `onSelectCode` has just had it too. */
  onChangePhoneNumber: (phoneNumber: string, dialCode: string) => void;
  /** With its plus: "+852". */
  selectedCode: string;
  selectedCodeISO2?: string;
  onSelectCode: (dialCode: string, isoAlpha2Code?: string) => void;
  errorMessage?: string;
  helperText?: string;
  autoFocus?: boolean;
  onBlur?: () => void;
  onSubmit?: () => void;
  ref?: InputRef;
  testID?: string;
};

export function PhoneNumberInput({
  phoneNumber,
  onChangePhoneNumber,
  selectedCode,
  selectedCodeISO2,
  onSelectCode,
  label,
  errorMessage,
  helperText,
  isDisabled,
  isLoading,
  rightIcon,
  autoFocus,
  onBlur,
  onSubmit,
  ref,
  testID,
}: PhoneNumberInputAttributes) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const type = isDisabled ? DEFAULT_DISABLED_FONT : DEFAULT_FONT;
  const { lineHeight, ...font } = useFont(type);
  const height = lineHeight * useTextGrowth();
  const messageId = useId();
  const [wasFocused, setWasFocused] = useState(false);
  // A "+" and the digits after it, until they make a whole dialling code.
  const [unfinishedCode, setUnfinishedCode] = useState('');
  const { isFocused, inputProps, focus } = useInputFocus({
    ref,
    onFocus: () => setWasFocused(true),
    onBlur: () => {
      setUnfinishedCode('');
      onBlur?.();
    },
  });

  // It stays open: pressing the code takes the focus from the number.
  const isOpen = wasFocused || phoneNumber !== '';
  const progress = useDerivedValue(() => withTiming(isOpen ? 1 : 0, SLIDE));
  // On a small phone the number needs the room before the code.
  const openWidth = useDimensions().selectOnScreenSize(COUNTRY_CODE_CONTAINER_WIDTH, {
    SMALL: CODE_BOX_WIDTH + Spacings.SM,
  });
  const slide = useAnimatedStyle(() => ({
    width: progress.get() * openWidth,
    opacity: interpolate(progress.get(), [0, 0.5, 1], [0, 0, 1]),
  }));

  const change = (edited: string) => {
    const text = toPlainText(edited).replace(/[^\d+]/g, '');
    const international = text.includes('+') ? text.slice(text.lastIndexOf('+')) : '';
    const whole = international ? splitFormattedPhoneNumber(international) : undefined;

    // A code that is typed in front of the number takes no digits from it.
    const room = international.length - phoneNumber.length;
    if (phoneNumber && whole && international.endsWith(phoneNumber) && whole.countryCode.length > room) {
      setUnfinishedCode(international);
      return;
    }

    const digits = whole?.number ?? text;
    if (digits.length > MAX_DIGITS) return;

    setUnfinishedCode(whole && !whole.number ? whole.countryCode : '');
    const dialCode = whole?.number ? whole.countryCode : selectedCode;
    if (dialCode !== selectedCode) onSelectCode(dialCode);
    if (digits !== phoneNumber) onChangePhoneNumber(digits, dialCode);
  };

  const title = label ?? t('common.phone.label');
  const isLocked = isDisabled || isLoading;
  const message = errorMessage || helperText;

  return (
    <>
      <InputWrapper
        state={getInputState(isFocused && !isDisabled, isOpen)}
        label={title}
        hasError={Boolean(errorMessage)}
        bottomText={message}
        bottomTextId={messageId}
        isDisabled={isDisabled}
        isLoading={isLoading}
        rightIcon={rightIcon}
        pressArea={!isLocked && <FocusArea onPress={focus} />}
        contentStyle={[styles.row, !rightIcon && styles.rowWithoutIcon]}
      >
        <Animated.View style={[styles.codeArea, slide]}>
          {isOpen && (
            <PressableOpacity
              aria-label={`${t('common.phone.countryCode')}, ${selectedCode}`}
              aria-haspopup="dialog"
              disabled={isLocked}
              onPress={drawer.show}
              rootStyle={styles.codeBox}
              viewStyle={styles.code}
            >
              <Text type={type} numberOfLines={1}>
                {selectedCode}
              </Text>
              {!isDisabled && <DropDownIcon />}
            </PressableOpacity>
          )}
        </Animated.View>
        <TextInput
          {...PLATFORM_INPUT_PROPS}
          {...inputProps}
          aria-label={title}
          aria-invalid={Boolean(errorMessage)}
          aria-describedby={message && messageId}
          value={unfinishedCode || phoneNumber}
          onChangeText={change}
          onSubmitEditing={onSubmit && (() => onSubmit())}
          inputMode="tel"
          autoComplete="tel"
          autoFocus={autoFocus}
          readOnly={isLocked}
          testID={testID}
          style={[inputStyles.bare, font, styles.number, { height }]}
        />
      </InputWrapper>
      <CountryCodeDrawer
        isVisible={drawer.isVisible}
        selectedCode={selectedCode}
        selectedCodeISO2={selectedCodeISO2}
        onSelect={({ dialCode, isoAlpha2Code }) => {
          onSelectCode(dialCode, isoAlpha2Code);
          drawer.hide();
        }}
        onDismiss={drawer.hide}
        afterDismiss={focus}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: 0 },
  rowWithoutIcon: { marginRight: 0 },
  codeArea: { alignItems: 'flex-end' },
  codeBox: { width: CODE_BOX_WIDTH, marginRight: Spacings.SM },
  code: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  number: { flex: 1 },
});
