/*
 * Shows the notifications page by page, or an error, loading or empty view in their place. The
 * paging state comes from one hook, while the list itself remembers which row has its actions
 * open.
 */
import './texts';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { PagedListFooter } from '#/components/pagedList/PagedListFooter';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { NotificationRow } from './NotificationRow';
import { useNotifications } from './useNotifications';

export function NotificationList() {
  const t = useTranslation();
  const list = useNotifications();
  // A single id allows one open row at most: revealing B closes A. Any row that reports false
  // clears it, even if another row was open.
  const [revealedId, setRevealedId] = useState<string>();

  if (list.hasError) return <FullscreenError refetch={list.refetch} bgColor={Colors.Supporting.background} />;
  if (list.items.length === 0 && list.isLoading) return <CenteredLoadingWheel />;
  // An empty result with a further page is not yet an empty centre, so it falls through to the
  // list, which can load more.
  if (list.items.length === 0 && !list.hasNextPage) {
    return (
      <NoItemsView
        imageType="onboardingPushNotifications"
        title={t('notifications.centre.empty.title')}
        description={t('notifications.centre.empty.description')}
      />
    );
  }

  // FlatList skips rendering when its props are unchanged, so revealedId goes in as extraData;
  // otherwise rows would not show or hide their actions.
  return (
    <GeneralPullToRefresh backgroundColor={Colors.Primary.transparent}>
      <FlatList
        data={list.items}
        extraData={revealedId}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <NotificationRow
            notification={item}
            isRevealed={item.id === revealedId}
            onReveal={(isRevealed) => setRevealedId(isRevealed ? item.id : undefined)}
          />
        )}
        onEndReached={list.onEndReached}
        ListFooterComponent={<PagedListFooter list={list} />}
        contentContainerStyle={styles.list}
      />
    </GeneralPullToRefresh>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacings.S, padding: Spacings.M, paddingBottom: Spacings.XXL } });
