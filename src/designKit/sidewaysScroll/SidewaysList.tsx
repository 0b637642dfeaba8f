/*
 * Draws a sideways `FlatList` whose scrolling is done by `SidewaysScrollView`.
 */
import { FlatList, type FlatListProps, type ScrollViewProps } from 'react-native';
import { SidewaysScrollView } from './SidewaysScrollView';

/**
 * The caller's props are spread last, so those that make the list sideways are left out here.
 */
type Props<Item> = Omit<FlatListProps<Item>, 'horizontal' | 'showsHorizontalScrollIndicator' | 'renderScrollComponent'>;

const renderScrollView = (props: ScrollViewProps) => <SidewaysScrollView {...props} />;

/** A `SidewaysScrollView` for many items: it draws those in sight. */
export function SidewaysList<Item>(props: Props<Item>) {
  return <FlatList horizontal renderScrollComponent={renderScrollView} {...props} />;
}
