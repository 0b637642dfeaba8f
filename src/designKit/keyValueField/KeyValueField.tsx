/*
 * Lays out a label column and a value column in a row, whose widths come from flex weights. A
 * string or number is drawn as right-aligned text that adapts to its column, and any other value
 * is placed as it is. Either column may end in an icon, which becomes a button once it has a
 * handler.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useIconLabel } from '#/designKit/iconButton/useIconLabel';
import { Text } from '#/designKit/text/Text';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';
import {
  ERROR_FONT_KEY,
  ERROR_FONT_VALUE,
  FONT_KEY,
  FONT_VALUE,
  keyValueFieldStyles as styles,
} from './keyValueFieldStyles';

/** The weights of the two columns: 0 is the natural width, and one that is left out is 1. */
export type DynamicFlex = { key?: number; value?: number };

export type KeyValueProps = SpacingProps & {
  keyTitle: string;
  /**
   * Fonts, error colour and line limits apply to strings and numbers. An element has to bring its
   * own.
   */
  value?: ReactNode;
  valueFontType?: FontType;
  /**
   * Lifts the line limit, turns off the shrinking of the value's font and aligns both columns at
   * the top.
   */
  multipleLines?: boolean;
  /**
   * Takes precedence over `valueFontType`, so an error shows whatever font was chosen.
   */
  hasError?: boolean;
  /**
   * Replaces the default as a whole and is not merged with it: `{ key: 2 }` gives the weights 2
   * and 1, not 2 and 6.
   */
  dynamicFlex?: DynamicFlex;
  spacingBetween?: number;
  isBigField?: boolean;
  hasLabelIcon?: boolean;
  labelIconName?: KivIconName;
  labelIconColor?: string;
  onLabelIconPress?: () => void;
  hasDrawer?: boolean;
  /**
   * Has an effect only together with `hasDrawer`. Without a handler the chevron is drawn but
   * cannot be pressed.
   */
  onIconPress?: () => void;
  labelTestID?: string;
  testID?: string;
};

/**
 * Of the width that the gap leaves, the label gets 4/10 and the value 6/10.
 */
const STANDARD_FLEX: DynamicFlex = { key: 4, value: 6 };
/**
 * Here the label gets 4/7, about 57 percent, and the value the rest.
 */
const BIG_FLEX: DynamicFlex = { key: 4, value: 3 };
const ICON_SIZE = 16;

/**
 * With `{ key: 0 }` the label keeps its natural width, though it may shrink, and the value's
 * missing weight becomes 1, so it fills what is left. The default parameter covers undefined but
 * not 0, which is why 0 can have a meaning of its own.
 */
const getColumnStyle = (weight = 1): ViewStyle => (weight === 0 ? { flexShrink: 1 } : { flex: weight });

type FieldIconProps = {
  name: KivIconName;
  color?: string;
  field: string;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
};

/**
 * An icon with a handler is named by its action and its field, as in "More information: Date", or
 * by the field alone if the icon has no label. This keeps several icons on a page apart for a
 * screen reader. The style goes to the outermost element in both cases, so the spacing is the
 * same.
 */
function FieldIcon({ name, color, field, onPress, style }: FieldIconProps) {
  const action = useIconLabel(name);
  const icon = <Icon name={name} size={ICON_SIZE} color={color} />;
  if (!onPress) return <View style={style}>{icon}</View>;

  return (
    <PressableOpacity aria-label={action ? `${action}: ${field}` : field} onPress={() => onPress()} rootStyle={style}>
      {icon}
    </PressableOpacity>
  );
}

/** A label and its value, as on confirmation screens and in summaries. */
export function KeyValueField({
  keyTitle,
  value,
  valueFontType = FONT_VALUE,
  multipleLines,
  hasError,
  isBigField,
  dynamicFlex = isBigField ? BIG_FLEX : STANDARD_FLEX,
  spacingBetween = isBigField ? Spacings.L : Spacings.S,
  hasLabelIcon,
  labelIconName = 'moreInfo',
  labelIconColor = Colors.Supporting.grey700,
  onLabelIconPress,
  hasDrawer,
  onIconPress,
  labelTestID,
  testID,
  ...spacing
}: KeyValueProps) {
  const isText = typeof value === 'string' || typeof value === 'number';
  // Any digit makes it one line: "12.50 USD" gets 1 and "Buying power" gets 2. The text may shrink
  // to 75 percent of its size to fit.
  const lines = /\d/.test(String(value)) ? 1 : 2;

  return (
    <View
      style={[styles.row, multipleLines && styles.rowAlignedTop, { gap: spacingBetween }, getSpacingStyle(spacing)]}
      testID={testID}
    >
      <View style={[styles.keyColumn, getColumnStyle(dynamicFlex.key), isBigField && styles.fullHeight]}>
        <Text type={hasError ? ERROR_FONT_KEY : FONT_KEY} testID={labelTestID}>
          {keyTitle}
        </Text>
        {hasLabelIcon && (
          <FieldIcon
            name={labelIconName}
            color={labelIconColor}
            field={keyTitle}
            onPress={onLabelIconPress}
            style={styles.labelIcon}
          />
        )}
      </View>
      <View style={[styles.valueColumn, getColumnStyle(dynamicFlex.value), isBigField && styles.fullHeight]}>
        {isText ? (
          // A value shrinks before it is cut: the end of an amount must not go missing. Words, such as a name, may also
          // take a second line.
          <View style={styles.valueText}>
            <Text
              type={hasError ? ERROR_FONT_VALUE : valueFontType}
              textAlign="right"
              numberOfLines={multipleLines ? undefined : lines}
              adjustsFontSizeToFit={!multipleLines}
              minimumFontScale={0.75}
              hasTabularFigures
            >
              {value}
            </Text>
          </View>
        ) : (
          <View style={styles.valueElement}>{value}</View>
        )}
        {hasDrawer && <FieldIcon name="chevronDown" field={keyTitle} onPress={onIconPress} style={styles.drawerIcon} />}
      </View>
    </View>
  );
}
