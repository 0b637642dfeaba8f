import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface ItemInfo<Item> {
  item: Item;
  index: number;
}

export interface NonScrollableListProps<Item> {
  data?: readonly Item[];
  keyExtractor: (info: ItemInfo<Item>) => string | number;
  renderItem: (info: ItemInfo<Item>) => ReactNode;
  columns?: number;
  /** Pads a short last row, so that its cells keep the width of those above. */
  isGrid?: boolean;
  gap?: number;
  gapHorizontal?: number;
  gapVertical?: number;
  rowSeparator?: ReactNode;
  style?: StyleProp<ViewStyle>;
  cellStyle?: StyleProp<ViewStyle>;
}

/** Rows or a grid inside a page that scrolls. It draws every entry: long lists need a virtual one. */
export function NonScrollableList<Item>({
  data = [],
  keyExtractor,
  renderItem,
  columns = 1,
  isGrid = false,
  gap,
  gapHorizontal = gap,
  gapVertical = gap,
  rowSeparator,
  style,
  cellStyle,
}: NonScrollableListProps<Item>) {
  const fillerCount = isGrid ? (columns - (data.length % columns)) % columns : 0;
  const cells = [
    ...data.map((item, index) => ({ key: keyExtractor({ item, index }), content: renderItem({ item, index }) })),
    ...Array.from({ length: fillerCount }, (_, index) => ({ key: `dummy${data.length + index}`, content: null })),
  ];
  // Narrow enough that a row's cells and gaps always fit one line; they then grow to fill it.
  const flexBasis = `${100 / (2 * columns - 1)}%` as const;

  return (
    <View key={cells.length} style={[styles.list, style]}>
      {cells.map(({ key, content }, index) => {
        const column = index % columns;
        const endsRow = column === columns - 1 && index < cells.length - 1;
        return (
          <Fragment key={key}>
            {column > 0 && <View style={{ width: gapHorizontal }} />}
            <View style={[styles.cell, { flexBasis }, cellStyle]}>{content}</View>
            {endsRow && <View style={[styles.band, { height: gapVertical }]}>{rowSeparator}</View>}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flexGrow: 1, flexShrink: 1 },
  band: { width: '100%', flexShrink: 0, justifyContent: 'center' },
});
