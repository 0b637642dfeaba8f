import type { ReactElement, ReactNode } from 'react';
import { SectionList } from 'react-native';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { Divider } from '#/designKit/divider/Divider';
import { getKRVDrawerContentBottomMargin, getKRVDrawerContentTopMargin } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { UnreadList } from './UnreadList';

type Props<Entry> = {
  title: string;
  isVisible: boolean;
  hide: () => void;
  sections: readonly { title: string; data: readonly Entry[] }[];
  renderItem: (row: { item: Entry }) => ReactElement | null;
  keyExtractor: (entry: Entry) => string;
  /** Of what the sections are made from. */
  status: QueryStatus;
  bottomComponent?: ReactNode;
};

const ROWS_AT_ONCE = 30;

const Separator = () => <Divider mx="L" />;

export function SectionListDrawer<Entry>({ title, isVisible, hide, bottomComponent, status, ...list }: Props<Entry>) {
  const { getResponsiveValue } = useDimensions();

  return (
    <KRVDrawer title={title} isVisible={isVisible} onDismiss={hide}>
      <SectionList
        {...list}
        initialNumToRender={ROWS_AT_ONCE}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        ListEmptyComponent={<UnreadList {...status} />}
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
