import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextInputInstance, type TextStyle } from 'react-native';
import { DEFAULT_DISABLED_FONT, DEFAULT_FONT } from '#/designKit/inputFrame/inputStyles';
import { NumericInput, type NumericInputProps } from '#/designKit/numericInput/NumericInput';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { useRequireUnitAdjustment } from './useRequireUnitAdjustment';

const CHINESE_CHARACTER = /[\u3400-\u9fff]/;
/** A unit such as ",000" continues the digits. */
const CONTINUES_DIGITS = /^[,.]\d/;

export type KRVNumericInputHandles = { focus: () => void; blur: () => void };

export type KRVNumericInputProps = Pick<
  NumericInputProps,
  | 'value'
  | 'decimalPlace'
  | 'maxValue'
  | 'errorMessage'
  | 'helperText'
  | 'isDisabled'
  | 'returnKeyType'
  | 'unit'
  | 'unitStyle'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmit'
  | 'testID'
> & {
  onChangeNumber?: (value: number | undefined) => void;
  title?: string;
  autoFocused?: boolean;
  prefix?: string;
  prefixStyle?: StyleProp<TextStyle>;
  currency?: string;
  ref?: Ref<KRVNumericInputHandles>;
};

/** The amount field of forms and calculators. */
export function KRVNumericInput({
  onChangeNumber,
  title,
  autoFocused,
  prefix,
  prefixStyle,
  unit = '',
  unitStyle,
  currency,
  ref,
  ...props
}: KRVNumericInputProps) {
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), blur: () => input.current?.blur() }), []);
  const isUnitLowered = useRequireUnitAdjustment(currency) && CHINESE_CHARACTER.test(unit);

  return (
    <NumericInput
      {...props}
      inputRef={input}
      placeholder={title}
      onChangeValue={onChangeNumber}
      focus={autoFocused}
      focusOnWrapperPress
      unit={unit}
      unitStyle={[CONTINUES_DIGITS.test(unit) && styles.joinedUnit, isUnitLowered && styles.loweredUnit, unitStyle]}
      leftElement={
        prefix ? (
          <Typography type={props.isDisabled ? DEFAULT_DISABLED_FONT : DEFAULT_FONT} style={prefixStyle}>
            {prefix}
          </Typography>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  joinedUnit: { marginLeft: 0, fontVariant: ['tabular-nums'] },
  loweredUnit: { marginTop: Spacings.XXS },
});
