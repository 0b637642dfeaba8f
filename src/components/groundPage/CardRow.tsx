/*
 * Gives `ListItem` a title font and the spacing of a row.
 */
import { StyleSheet } from 'react-native';
import type { ListItemProps } from '#/designKit/listItem/ListItem';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Spacings } from '#/designKit/theme/Spacings';

/** A row with an icon, inside a card. */
export function CardRow(props: ListItemProps) {
  // The props come last, so a `containerStyle` from the caller replaces this spacing whole.
  return <ListItem titleDefaultFontType="H4MediumBlack" containerStyle={styles.row} {...props} />;
}

const styles = StyleSheet.create({
  row: { marginLeft: Spacings.XS, marginRight: Spacings.M, paddingVertical: Spacings.M },
});
