import { StyleSheet } from 'react-native';
import type { ListItemProps } from '#/designKit/listItem/ListItem';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Spacings } from '#/designKit/theme/Spacings';

/** A row inside a card. */
export function CardRow(props: ListItemProps) {
  return <ListItem titleDefaultFontType="H4MediumBlack" containerStyle={styles.row} {...props} />;
}

const styles = StyleSheet.create({ row: { marginHorizontal: Spacings.M, paddingVertical: Spacings.M } });
