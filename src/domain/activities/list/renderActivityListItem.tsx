/*
 * Draws the parts of an activity list: its rows, the placeholders while it loads and the line
 * between rows. A highlight entry brings its own element, while a record goes to ActivityListItem.
 */
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { ActivityListItem } from '../rows/ActivityListItem';
import type { ActivityListEntry } from './listEntries';

export const renderActivityListItem = ({ item }: { item: ActivityListEntry }) =>
  item.__typename === 'HighlightComponent' ? item.component : <ActivityListItem activity={item} />;

export function LoadingRows({ count }: { count: number }) {
  const t = useTranslation();
  const keys = Array.from({ length: count }, (_, index) => `loading_${index}`);
  // Being accessible makes the view one element for a screen reader, which reads the loading label
  // once instead of stepping through the skeletons.
  return (
    <View accessible role="progressbar" aria-label={t('common.loading')}>
      {keys.map((key) => (
        <LoadingActivityItemSkeleton key={key} />
      ))}
    </View>
  );
}

export function ActivityListSeparator() {
  return <Divider mx="L" />;
}
