/*
 * Draws one line of a list of features: an icon in the brand colour, a text and, where asked for,
 * an info button right behind the text.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

const ICON_SIZE = 22;
const INFO_ICON_SIZE = 16;

type Props = {
  icon: KivIconName;
  text: string;
  /**
   * Without a handler there is no info button at all, not a disabled one.
   */
  onPressInfoIcon?: () => void;
  fontType?: FontType;
  /**
   * Pass false where the parent already insets its content, or the two margins add up.
   */
  withHorizontalPadding?: boolean;
};

export function FeatureLine({
  icon,
  text,
  onPressInfoIcon,
  fontType = 'Label1LightBlack',
  withHorizontalPadding = true,
}: Props) {
  return (
    <View style={[styles.row, withHorizontalPadding && styles.inset]}>
      <View style={styles.icon}>
        <Icon name={icon} size={ICON_SIZE} color={Colors.Primary.brand} />
      </View>
      <View style={styles.text}>
        <View style={styles.words}>
          <Text type={fontType}>{text}</Text>
        </View>
        {onPressInfoIcon && (
          <IconButton
            icon="moreInfo"
            size={INFO_ICON_SIZE}
            padding={Spacings.S}
            color={Colors.Supporting.grey700}
            pressableType="opacity"
            onPress={onPressInfoIcon}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The icon's column is 40 wide, more than the icon's 22, so the texts of successive lines start at
 * the same place. `words` can shrink but does not grow: a short text keeps the button beside it,
 * and a long one wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacings.S },
  inset: { marginHorizontal: Spacings.L },
  icon: { width: 40 },
  text: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  words: { flexShrink: 1 },
});
