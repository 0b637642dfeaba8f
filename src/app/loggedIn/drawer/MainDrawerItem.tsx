/*
 * Draws one pressable row of the drawer, an icon with an optional badge followed by a title, and
 * leaves to the caller where a press leads.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { useRowStyles } from './rowStyles';

type Props = { title: string; icon: KivIconName; onPress: () => void; badgeElement?: ReactElement; testID?: string };

export function MainDrawerItem({ title, icon, onPress, badgeElement, testID }: Props) {
  const styles = useRowStyles();

  // The View around the icon is what the badge is positioned against. Without it the badge would
  // move to the corner of the whole row.
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row} testID={testID}>
      <View>
        <Icon name={icon} size={24} color={Colors.Primary.brand} />
        {badgeElement && <View style={styles.badge}>{badgeElement}</View>}
      </View>
      <Text type="H3MediumBlack">{title}</Text>
    </PressableOpacity>
  );
}
