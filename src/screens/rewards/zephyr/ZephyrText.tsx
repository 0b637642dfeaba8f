/*
 * Draws an icon and a text side by side in a row that stays within its parent's width. The text is
 * kept to one line and shrinks if it would not fit.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  /**
   * Shown as it is passed in, so any formatting of the number is the caller's task.
   */
  postIconText: string;
  iconSize?: number;
  iconColor?: string;
  fontType?: FontType;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A number of miles after the programme's glyph. */
export function ZephyrText({
  postIconText,
  iconSize = 14,
  iconColor,
  fontType = 'Label2BoldBlack',
  containerStyle,
}: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Icon name="Zephyr" size={iconSize} color={iconColor} />
      <Text type={fontType} numberOfLines={1} adjustsFontSizeToFit hasTabularFigures>
        {postIconText}
      </Text>
    </View>
  );
}

/**
 * The width limit is what gives a long text a reason to shrink.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, maxWidth: '100%' },
});
