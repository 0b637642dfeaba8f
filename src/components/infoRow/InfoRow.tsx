/*
 * Draws one line of a details list: a label on the left, a value on the right, and optionally an
 * info button, a press action and something below. A title takes a path of its own and returns
 * early. Otherwise the value is first made ready to show, wrapped in `Text` if it is plain text,
 * and then placed in a layout where label and value share the width.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FontHierarchy } from '#/designKit/typography/FontType';
import { getLineHeight } from '#/designKit/typography/getFonts';

export interface InfoRowProps {
  label?: string;
  value?: ReactNode;
  onInfoPress?: () => void;
  onPressValue?: () => void;
  bottomComponent?: ReactNode;
  /** Makes this a title row, which shows nothing else. */
  title?: string;
}

export function InfoRow({ label, value, onInfoPress, onPressValue, bottomComponent, title }: InfoRowProps) {
  const styles = useStyles();
  // The styles hook stands above this return, because hooks must run in the same order in each
  // render, title or not. An empty title counts as none.
  if (title) {
    return (
      <Text type="Label1BoldBlack" my="S" role="heading">
        {title}
      </Text>
    );
  }

  // React Native needs strings and numbers inside a `Text`. Testing the type of the value, not its
  // truth, keeps a 0 on screen.
  const isText = typeof value === 'string' || typeof value === 'number';
  const shownValue = isText ? (
    <Text type={onPressValue ? 'Label1MediumBrand' : 'Label1MediumBlack'} textAlign="right">
      {value}
    </Text>
  ) : (
    value
  );

  return (
    <View>
      <View style={styles.row}>
        <View style={styles.labelArea}>
          <Text type="Label1LightGrey700">{label}</Text>
          {onInfoPress && (
            <View style={styles.firstLine}>
              <InfoButton about={label} paddingLeft={Spacings.XS} onPress={onInfoPress} />
            </View>
          )}
        </View>
        <View style={[styles.valueArea, !isText && styles.element]}>
          {onPressValue ? <PressableOpacity onPress={onPressValue}>{shownValue}</PressableOpacity> : shownValue}
        </View>
      </View>
      {bottomComponent}
    </View>
  );
}

/**
 * `firstLine` is as high as one line of text, so the info button stays level with the label's
 * first line when the label wraps. In a row 300 wide the value takes at most 210.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue, getResponsiveFontValue }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', marginVertical: Spacings.S },
  labelArea: {
    flexDirection: 'row',
    // The label wraps first: an amount must stay in one piece.
    flex: 3,
    minWidth: getResponsiveValue(70),
    marginRight: Spacings.S,
  },

  firstLine: { height: getLineHeight(FontHierarchy.Label1, getResponsiveFontValue), justifyContent: 'center' },
  // As wide as its text, so that a long word breaks, and doesn't run over the label.
  valueArea: { flexShrink: 1, maxWidth: '70%' },
  element: { alignItems: 'flex-end' },
}));
