/*
 * Draws one section of a grouped post: a heading, the description if there is one, and the entries
 * in a list that does not scroll by itself. An empty description adds no Text, so no gap is spent
 * on it.
 */
import { StyleSheet, View } from 'react-native';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { GroupedFeaturedPostItem } from './GroupedFeaturedPostItem';
import { type GroupedSection, keyExtractor } from './GroupedItem';

export const GroupedFeaturedPostSection = ({ item }: { item: GroupedSection }) => (
  <View style={styles.section}>
    <Text type="H4BoldBlack" role="heading">
      {item.title}
    </Text>
    {item.description ? <Text type="Label1LightBlack">{item.description}</Text> : null}
    <NonScrollableList
      data={item.items}
      keyExtractor={keyExtractor}
      renderItem={({ item: entry }) => <GroupedFeaturedPostItem item={entry} />}
      gap={Spacings.M}
      style={styles.list}
    />
  </View>
);

/**
 * The list's margin adds to the section's gap, which sets the entries further off.
 */
const styles = StyleSheet.create({ section: { gap: Spacings.XS }, list: { marginTop: Spacings.S } });
