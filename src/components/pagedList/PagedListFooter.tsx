/*
 * Draws what comes below a paged list: a wheel while a page loads, an optional closing text, or a
 * message with a retry button. It keeps no state of its own and reads everything from the
 * `PagedList` it is given.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDummyBottomPadding } from '#/components/hooks/useDummyBottomPadding';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { PagedList } from './usePagedList';

type Props = {
  /**
   * `unknown` suffices because only the number of items matters here.
   */
  list: PagedList<unknown>;
  /** Shown below the last page. Without it the list just ends. */
  endText?: string;
  /**
   * Replaces the general message when a further page fails to load.
   */
  failedText?: string;
};

export function PagedListFooter({ list, endText, failedText }: Props) {
  const { items, isLoading, hasNextPage, isFetchingMore, hasNextPageFailed, loadMore } = list;
  const t = useTranslation();
  const marginBottom = useDummyBottomPadding();
  // A first load or an empty list gets no footer at all.
  if (isLoading || items.length === 0) return null;
  // At the end without a closing text, only the bottom margin remains.
  if (!hasNextPage && !endText) return <View style={{ marginBottom }} />;

  // The button calls `loadMore` itself, since `onEndReached` is undefined after a failed page and
  // scrolling does not ask again.
  return (
    <>
      <Divider mx="L" />
      <View style={[styles.box, { marginBottom }]}>
        {isFetchingMore && <LoadingWheel />}
        {!isFetchingMore && !hasNextPage && <Text type="Label2LightGrey700">{endText}</Text>}
        {hasNextPageFailed && (
          <>
            <Text type="Label1LightGrey700" role="alert" mt="M">
              {failedText ?? t('common.pagedList.moreFailed')}
            </Text>
            <Button type="secondary" size="SM" label={t('common.tryAgain')} onPress={loadMore} />
          </>
        )}
      </View>
    </>
  );
}

/**
 * The minimum height keeps the box open when there is a next page but nothing is being fetched.
 */
const styles = StyleSheet.create({
  box: { minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: Spacings.S },
});
