/*
 * Frames the region cards in a module with a title and a subtitle, and joins them in one radio
 * group. It holds no state: a tap goes straight up through `onSelect`, and the selection comes
 * back down in the items.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { type RegionSelectGroupItemProps, RegionSelectItem } from './RegionSelectItem';
import type { TravelRegions } from './TravelRegions';

export type RegionSelectGroupProps = {
  regionSelectItems: readonly RegionSelectGroupItemProps[];
  onSelect: (region: TravelRegions) => void;
};
export type RegionSelectModuleProps = RegionSelectGroupProps & { title: string; subtitle: string | ReactElement };

/**
 * The title is the group's label for screen readers. `value` serves as the key, so a region may
 * occur just once in the list.
 */
function RegionSelectGroup({ title, regionSelectItems, onSelect }: RegionSelectGroupProps & { title: string }) {
  return (
    <View role="radiogroup" aria-label={title} style={styles.group}>
      {regionSelectItems.map((item) => (
        <RegionSelectItem key={item.value} {...item} onSelect={onSelect} />
      ))}
    </View>
  );
}

/**
 * A plain string gets the standard text style here. An element is placed as it is, so it must
 * bring its own `Text` and style; that is how a subtitle can contain a link.
 */
export function RegionSelectModule({ title, subtitle, ...group }: RegionSelectModuleProps) {
  return (
    <Module headerTitle={title} moduleBodyStyle={styles.body}>
      {typeof subtitle === 'string' ? <Text type="BodyLightGrey700">{subtitle}</Text> : subtitle}
      <RegionSelectGroup {...group} title={title} />
    </Module>
  );
}

const styles = StyleSheet.create({
  body: { padding: Spacings.M, gap: Spacings.SM },
  group: { flexDirection: 'row', justifyContent: 'center', gap: Spacings.S },
});
