/*
 * Shows a sectioned list in a drawer, with a placeholder chosen by `status` when the list is
 * empty. The sections, `renderItem` and `keyExtractor` go straight to `SectionList` through the
 * rest props, so a new prop of the drawer's own has to be taken out before that spread.
 */
import type { ReactElement, ReactNode } from 'react';
import { SectionList } from 'react-native';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { Divider } from '#/designKit/divider/Divider';
import { getKRVDrawerContentBottomMargin, getKRVDrawerContentTopMargin } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { useDimensions } from '#/designKit/theme/useDimensions';

type Props<Entry> = {
  title: string;
  isVisible: boolean;
  hide: () => void;
  /**
   * Leave out sections without rows: their headers still count as content, and the placeholder
   * would not appear.
   */
  sections: readonly { title: string; data: readonly Entry[] }[];
  renderItem: (row: { item: Entry }) => ReactElement | null;
  keyExtractor: (entry: Entry) => string;
  /** Of what the sections are made from. */
  status: QueryStatus;
  /**
   * Sits below the list, not in it, so it does not scroll away with the rows.
   */
  bottomComponent?: ReactNode;
};

const ROWS_AT_ONCE = 30;

/**
 * Defined outside the drawer to keep one identity; created inside, it would be a new component
 * type on each render and all dividers would be mounted again.
 */
const Separator = () => <Divider mx="L" />;

export function SectionListDrawer<Entry>({ title, isVisible, hide, bottomComponent, status, ...list }: Props<Entry>) {
  const { getResponsiveValue } = useDimensions();

  // An error comes before loading, so the retry button stays for as long as `hasError` does. With
  // neither, an empty list stays blank.
  function renderNothing() {
    if (status.hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={status.refetch} />;
    return status.isLoading ? <LoadingActivityItemSkeleton /> : undefined;
  }

  return (
    <KRVDrawer title={title} isVisible={isVisible} onDismiss={hide}>
      <SectionList
        {...list}
        initialNumToRender={ROWS_AT_ONCE}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        ListEmptyComponent={renderNothing()}
        ItemSeparatorComponent={Separator}
        contentContainerStyle={{
          paddingTop: getKRVDrawerContentTopMargin(getResponsiveValue),
          paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
        }}
      />
      {bottomComponent}
    </KRVDrawer>
  );
}
