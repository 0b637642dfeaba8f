/*
 * Ends a paged list in one of three ways: a placeholder while loading, a button that calls
 * fetchMore, or nothing for data rows.
 */
import { FlatListDataType } from './FlatListDataType';
import { ViewMore } from './ViewMore';
import { ViewMoreLoading } from './ViewMoreLoading';

type Props = { item: { type: FlatListDataType }; fetchMore: () => void };

/** The last row of a paged list. */
export function LoadingAndViewMore({ item, fetchMore }: Props) {
  if (item.type === FlatListDataType.loading) return <ViewMoreLoading />;
  return item.type === FlatListDataType.viewMore ? <ViewMore onPress={fetchMore} /> : null;
}
