/*
 * Fetches the offerings of one group and draws them as one rounded card made of separate pieces:
 * the header rounds the top, rows and dividers fill the middle, and a footer or a notice rounds
 * the bottom. While there are no items, skeleton rows, an error or an empty message takes their
 * place, chosen in that order. One refetch serves the pull gesture, the retry button and the hook
 * that follows the offerings.
 */
import '../texts';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ImageType } from '#/assets/images/imageTable';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { Theme } from '#/designKit/theme/Theme';
import type { IpoStatusGroup } from '../ipoStatuses';
import { useFollowIpos } from '../useFollowIpos';
import { IpoListItem } from './IpoListItem';
import { IpoListLoadingItem } from './IpoListLoadingItem';
import { LIST_ITEM_BACKGROUND_COLOR } from './listStyles';
import { useIpoList } from './useIpoList';

type Props = { statusGroup: IpoStatusGroup; header: ReactElement; onSeeAvailable: () => void };

/**
 * Paints the card's background itself, since the inset line alone would let the screen show
 * through at both sides. It is defined outside the list to keep its identity between renders; an
 * inline component would be mounted anew each time.
 */
const ItemDivider = () => (
  <View style={styles.divider}>
    <Divider />
  </View>
);

/** The offerings of one group as a card, under the header that chooses the group. */
export function IpoList({ statusGroup, header, onSeeAvailable }: Props) {
  const t = useTranslation();
  const { items, isLoading, hasError, refetch } = useIpoList(statusGroup);
  const refresh = usePullToRefresh([refetch]);
  useFollowIpos(items, refetch);

  // The available group gets no button, since it would lead to the group already on screen.
  const emptyState = (
    <NoItemsView
      imageType={ImageType.emptyState}
      title={t(`investments.ipo.empty.${statusGroup}.title`)}
      description={t(`investments.ipo.empty.${statusGroup}.description`)}
      buttonProps={
        statusGroup === 'available'
          ? undefined
          : { label: t('investments.ipo.empty.seeAvailable'), onPress: onSeeAvailable }
      }
    />
  );

  const hasItems = items.length > 0;
  // FlatList shows this only while items is empty, so offerings already read stay visible during a
  // reload or after an error.
  const standIn = isLoading ? (
    <View>
      <IpoListLoadingItem />
      <ItemDivider />
      <IpoListLoadingItem />
    </View>
  ) : (
    <View style={[styles.bottom, styles.notice]}>
      {hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : emptyState}
    </View>
  );

  // The footer closes the card below rows and skeletons. The notice has rounded corners of its
  // own, so under an error or an empty message the footer is left out; a second rounded strip
  // would follow otherwise.
  return (
    <PullToRefresh {...refresh}>
      <FlatList
        data={items}
        keyExtractor={({ ipo }) => ipo.id}
        renderItem={({ item }) => <IpoListItem item={item} />}
        ItemSeparatorComponent={ItemDivider}
        ListHeaderComponent={<View style={styles.top}>{header}</View>}
        ListEmptyComponent={standIn}
        ListFooterComponent={hasItems || isLoading ? <View style={[styles.bottom, styles.footer]} /> : undefined}
        contentContainerStyle={styles.content}
      />
    </PullToRefresh>
  );
}

/**
 * Also the height of the footer, which makes that strip just tall enough for the rounding.
 */
const corner = Theme.borderRadius.xl;

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.M, paddingTop: Spacings.S, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  top: {
    paddingTop: Spacings.L,
    paddingBottom: Spacings.S,
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: LIST_ITEM_BACKGROUND_COLOR,
  },
  bottom: {
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: LIST_ITEM_BACKGROUND_COLOR,
  },
  notice: { paddingVertical: Spacings.XL },
  footer: { height: corner },
  divider: { paddingHorizontal: Spacings.L, backgroundColor: LIST_ITEM_BACKGROUND_COLOR },
});
