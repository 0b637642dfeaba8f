import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { DEFAULT_DISABLED_FONT, DEFAULT_FONT, inputStyles } from '#/designKit/inputFrame/inputStyles';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Typography } from '#/designKit/text/Typography';
import { useTextGrowth } from '#/designKit/text/useTextGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import type { FontType } from '#/designKit/typography/FontType';
import { useFont } from '#/designKit/typography/useFont';
import { InputCursor } from './InputCursor';
import { useNumericField } from './InvisibleNumericInput';
import { groupAroundSelection } from './numberText';

export const DENOMINATION_ZEPHYR_ICON_SIZE = 20;
export const NUMERIC_INPUT_VALUE_CONTAINER_TEST_ID = 'NumericInputValue.Container';
export const NUMERIC_INPUT_LEFT_ELEMENT_CONTAINER_TEST_ID = 'NumericInput.LeftElementContainer';

/** Phones wrap a text at the edge of its box: the line gets room to be measured in one piece. */
const SPARE_WIDTH = 400;
const SELECTION_OPACITY = 0.2;
const CURRENCY = /^[A-Z]{3}$/;

export type NumericInputValueProps = {
  leftElement?: ReactNode;
  /** After the number: a currency code, any text, or "ZEPHYR" for the miles programme's glyph. */
  unit?: string;
  unitStyle?: StyleProp<TextStyle>;
  fontType?: FontType;
  /** Stands in grey where the digits will. Without it, an empty field shows nothing until it has the focus. */
  emptyText?: string;
  align?: 'left' | 'center' | 'right';
  isDisabled?: boolean;
  errorMessage?: string;
  /** The message stands elsewhere on the page. */
  isShownAsError?: boolean;
};

export function NumericInputValue({
  leftElement,
  unit,
  unitStyle,
  fontType,
  emptyText,
  align = 'center',
  isDisabled,
  errorMessage,
  isShownAsError,
}: NumericInputValueProps) {
  const { text, selection, isFocused, inputProps, messageId } = useNumericField();
  const type = isDisabled ? DEFAULT_DISABLED_FONT : (fontType ?? DEFAULT_FONT);
  const { lineHeight, color, ...font } = useFont(type);
  const height = lineHeight * useTextGrowth();
  const { accent } = useGroundColors();
  const row = useComponentLayout();
  const left = useComponentLayout();
  const digits = useComponentLayout();
  const right = useComponentLayout();

  // The unit is drawn for the eye. In which currency an amount is typed has to be heard too.
  const label = inputProps['aria-label'];
  const needsCurrency = label !== undefined && unit !== undefined && CURRENCY.test(unit) && !label.includes(unit);

  const atEnd = { start: text.length, end: text.length };
  const [before, selected, after] = groupAroundSelection(text, isFocused ? selection : atEnd);
  // A number too long for the line is drawn smaller: it must never be cut.
  const scale = Math.min(1, row.width / (left.width + digits.width + right.width)) || 1;

  return (
    <View onLayout={row.onLayout} style={[styles.window, { height }]}>
      <View
        aria-hidden
        testID={NUMERIC_INPUT_VALUE_CONTAINER_TEST_ID}
        style={[
          styles.line,
          styles[align],
          !text && !emptyText && !isFocused && styles.hidden,
          { transform: [{ scale }] },
        ]}
      >
        <View
          onLayout={left.onLayout}
          testID={NUMERIC_INPUT_LEFT_ELEMENT_CONTAINER_TEST_ID}
          style={[styles.run, Boolean(leftElement) && styles.prefix]}
        >
          {leftElement}
        </View>
        <View onLayout={digits.onLayout} style={styles.run}>
          <Typography type={type} style={styles.digits}>
            {before}
          </Typography>
          {/* Keyed, so that its blink starts again after every key. */}
          {isFocused && !selected && <InputCursor key={before} />}
          <Typography
            type={type}
            style={[styles.digits, { backgroundColor: colorOfOpacity(accent, SELECTION_OPACITY) }]}
          >
            {selected}
          </Typography>
          <Typography type={type} style={[styles.digits, !text && styles.empty]}>
            {text ? after : emptyText}
          </Typography>
        </View>
        <View onLayout={right.onLayout} style={styles.run}>
          {unit === 'ZEPHYR' ? (
            <Icon name="Zephyr" size={DENOMINATION_ZEPHYR_ICON_SIZE} color={color} ml="XS" />
          ) : (
            <Typography type={type} style={[Boolean(unit) && styles.unit, unitStyle]}>
              {unit}
            </Typography>
          )}
        </View>
      </View>
      {/* Its text lies over the drawn digits, so that a tap puts the cursor where it points. */}
      <TextInput
        {...inputProps}
        aria-label={needsCurrency ? `${label} ${unit}` : label}
        aria-invalid={isShownAsError || Boolean(errorMessage)}
        aria-describedby={messageId}
        style={[
          inputStyles.bare,
          inputStyles.invisible,
          font,
          styles.digits,
          { textAlign: align, paddingLeft: left.width, paddingRight: right.width },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  line: { flex: 1, marginHorizontal: -SPARE_WIDTH, flexDirection: 'row' },
  left: { justifyContent: 'flex-start', marginLeft: 0, transformOrigin: 'left' },
  center: { justifyContent: 'center' },
  right: { justifyContent: 'flex-end', marginRight: 0, transformOrigin: 'right' },
  hidden: { opacity: 0 },
  run: { flexDirection: 'row', alignItems: 'center' },
  prefix: { paddingRight: Spacings.XS },
  digits: { fontVariant: ['tabular-nums'] },
  empty: { color: Colors.Supporting.grey400 },

  unit: { marginLeft: Spacings.XS },
});
