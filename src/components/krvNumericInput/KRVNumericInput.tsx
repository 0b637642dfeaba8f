/*
 * Wraps the kit's numeric input for amounts. The number belongs to the caller: what is typed goes
 * out through `onChangeNumber` and has to come back as `value`, with undefined for a blank field.
 * The only state kept here is the focus, which decides whether a number that is too small is
 * called so yet. The text of the unit and the currency settle how the unit is placed and how the
 * field is spoken.
 */
import './texts';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputInstance, type TextStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { DEFAULT_DISABLED_FONT, DEFAULT_FONT } from '#/designKit/inputFrame/inputStyles';
import { NumericInput, type NumericInputProps } from '#/designKit/numericInput/NumericInput';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { useRequireUnitAdjustment } from './useRequireUnitAdjustment';

/**
 * One character in this range is enough, so "萬元" matches and ",000.00" does not.
 */
const CHINESE_CHARACTER = /[\u3400-\u9fff]/;
/** The customer types thousands, and the unit continues the digits. */
const THOUSANDS = /^,000/;

export type KRVNumericInputHandles = { focus: () => void; blur: () => void };

export type KRVNumericInputProps = Pick<
  NumericInputProps,
  | 'value'
  | 'decimalPlace'
  | 'maxValue'
  | 'errorMessage'
  | 'isShownAsError'
  | 'messageId'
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
  /**
   * Read only to place the unit: "HKD" rules out the lowering.
   */
  currency?: string;
  /** What the error says. It waits until the field is left, since 5 may become 50. */
  isTooSmall?: boolean;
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
  isTooSmall,
  ref,
  ...props
}: KRVNumericInputProps) {
  const input = useRef<TextInputInstance>(null);
  // The handles read `input.current` when they are called, so they need no dependencies, and a
  // call without a mounted input does nothing.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), blur: () => input.current?.blur() }), []);
  const t = useTranslation();
  const [isFocused, setIsFocused] = useState(false);
  // Only the start of the unit counts: ",000.00" matches, "10,000" does not.
  const isInThousands = THOUSANDS.test(unit);
  // The hook must stand before `&&`. Behind it, a unit without Chinese would skip the call and
  // change the order of hooks between renders.
  const isUnitLowered = useRequireUnitAdjustment(currency) && CHINESE_CHARACTER.test(unit);

  // The caller's props are spread first, so the message and handlers below replace them. A
  // thousands unit is left out while the field is blank, since ",000.00" without a digit before it
  // is no number.
  return (
    <NumericInput
      {...props}
      errorMessage={isTooSmall && isFocused ? undefined : props.errorMessage}
      spokenLabel={isInThousands && title ? t('common.input.inThousands', { field: title }) : title}
      onFocus={() => {
        // This handler replaces the one in `props`, so the caller's has to be called by hand.
        setIsFocused(true);
        props.onFocus?.();
      }}
      onBlur={() => {
        // Leaving the field lets a message that was held back through on the next render.
        setIsFocused(false);
        props.onBlur?.();
      }}
      inputRef={input}
      placeholder={title}
      onChangeValue={onChangeNumber}
      focus={autoFocused}
      focusOnWrapperPress
      unit={isInThousands && props.value === undefined ? '' : unit}
      unitStyle={[isInThousands && styles.joinedUnit, isUnitLowered && styles.loweredUnit, unitStyle]}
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

/**
 * Without the left margin the unit reads on from the digits, so 50 and ",000.00" look like
 * 50,000.00.
 */
const styles = StyleSheet.create({
  joinedUnit: { marginLeft: 0, fontVariant: ['tabular-nums'] },
  loweredUnit: { marginTop: Spacings.XXS },
});
