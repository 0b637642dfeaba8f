/*
 * Lays out one entry of a settings list inside a ListItem: an icon in a circle, up to three texts
 * and an optional component at the end. The optional props set the look, as a value turns the
 * title into a small label above it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  icon: KivIconName;
  title: string;
  description?: string;
  /** What is on record. The title then stands small above it. */
  value?: string;
  /** A switch or a state. */
  end?: ReactNode;
  /**
   * Recolours the icon and its circle only; the texts keep their style.
   */
  isDestructive?: boolean;
  /**
   * Also decides on the chevron, which a row without a handler does not show.
   */
  onPress?: () => void;
};

export function SettingsRow({ icon, title, description, value, end, isDestructive, onPress }: Props) {
  // Empty texts become null instead of being passed through, because React Native does not accept
  // a bare string outside a Text.
  return (
    <ListItem
      onPress={onPress}
      rightComponent={end}
      rightIcon={onPress && 'chevronForward'}
      containerStyle={styles.row}
    >
      <IconCircle
        icon={icon}
        size={Spacings.ML}
        color={isDestructive ? Colors.State.negative : Colors.Primary.brand}
        backgroundColor={isDestructive ? Colors.Supporting.lightRed : Colors.Supporting.selection}
      />
      <View style={styles.texts}>
        <Text type={value ? 'Label2LightGrey700' : 'H4MediumBlack'}>{title}</Text>
        {value ? <Text type="Label1MediumBlack">{value}</Text> : null}
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
    </ListItem>
  );
}

/**
 * The texts take the width that the icon and the end leave over, so a long title wraps instead of
 * pushing the end out.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: Spacings.M },
  texts: { flex: 1, marginLeft: Spacings.SM, marginRight: Spacings.S },
});
