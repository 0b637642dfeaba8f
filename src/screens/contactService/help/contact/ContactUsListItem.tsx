/*
 * Renders one way of contact as a row with an icon, a title and a note. The presence of onPress
 * decides the whole look: with it the row has a chevron, a brand-coloured icon and black title,
 * and without it the row turns grey.
 */
import { StyleSheet, View } from 'react-native';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export type ContactUsListItemProps = {
  icon: KivIconName;
  title: string;
  note: string;
  /**
   * Zero and a missing count both hide the badge.
   */
  unreadCount?: number;
  /** Left out while this way is closed. */
  onPress?: () => void;
};

/**
 * There is no separate disabled flag, so a caller must pass undefined to close a row. A handler
 * that does nothing would still look open.
 */
export function ContactUsListItem({ icon, title, note, unreadCount = 0, onPress }: ContactUsListItemProps) {
  const size = useDimensions().selectOnScreenHeightSize({ LARGE: 24, MEDIUM: 22, SMALL: 20 });

  return (
    <ListItem onPress={onPress} rightIcon={onPress && 'chevronForward'} containerStyle={styles.row}>
      <View>
        <Icon name={icon} size={size} color={onPress ? Colors.Primary.brand : Colors.Supporting.grey500} />
        {unreadCount > 0 && <CountBadge count={unreadCount} style={styles.badge} />}
      </View>
      <View style={styles.texts}>
        <Text type={onPress ? 'BodyMediumBlack' : 'BodyMediumGrey700'}>{title}</Text>
        <Text type="Label2LightGrey700">{note}</Text>
      </View>
    </ListItem>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56 },
  badge: { top: -5, right: -5 },
  texts: { flex: 1, marginLeft: Spacings.M },
});
