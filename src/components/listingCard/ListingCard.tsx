/*
 * Wraps `Module` in a view that assistive technology can find as a region, named by the same title
 * that the module shows as its header. The module body has no padding, so rows reach the edges,
 * and hides its overflow, so they are clipped there.
 */
import { StyleSheet, View } from 'react-native';
import { Module, type ModuleProps } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';

export type ListingCardProps = Pick<
  ModuleProps,
  'headerButtons' | 'headerLabelTestID' | 'onHeaderButtonPress' | 'children'
> & {
  title: string;
  addTopPadding?: boolean;
};

/** A titled card whose rows run from edge to edge. */
export function ListingCard({ title, addTopPadding, ...module }: ListingCardProps) {
  return (
    <View role="region" aria-label={title} style={addTopPadding && styles.topPadding}>
      <Module {...module} headerTitle={title} headerStyle={styles.header} moduleBodyStyle={styles.body} />
    </View>
  );
}

const styles = StyleSheet.create({
  topPadding: { marginTop: Spacings.L },
  header: { marginBottom: Spacings.S, paddingHorizontal: Spacings.XS },
  body: { padding: 0, overflow: 'hidden' },
});
