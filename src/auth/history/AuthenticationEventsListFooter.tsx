/*
 * Draws the foot of an event list below a divider: a loading wheel, a note that the list has
 * ended, or a message with a retry button. The props decide which; nothing is fetched here.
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

type Props = {
  hasItems: boolean;
  isLoading: boolean;
  hasNextPage: boolean;
  isFetchingMore: boolean;
  /** Given when the next page did not arrive. */
  onRetry?: () => void;
};

export function AuthenticationEventsListFooter({ hasItems, isLoading, hasNextPage, isFetchingMore, onRetry }: Props) {
  const t = useTranslation();
  const marginBottom = useDummyBottomPadding();
  // Without items there is no footer, so an empty list doesn't claim to have shown everything.
  if (isLoading || !hasItems) return null;

  // The end note needs both no running fetch and no next page. While a next page merely waits to
  // be asked for, the box stays empty.
  return (
    <>
      <Divider mx="L" />
      <View style={[styles.box, { marginBottom }]}>
        {isFetchingMore && <LoadingWheel />}
        {!isFetchingMore && !hasNextPage && (
          <Text type="Label2LightGrey700">{t('iam.authenticationEvents.eventsList.endOfList')}</Text>
        )}
        {onRetry && (
          <>
            <Text type="Label1LightGrey700" role="alert" mt="M">
              {t('iam.authenticationEvents.eventsList.moreFailed')}
            </Text>
            <Button type="secondary" size="SM" label={t('common.tryAgain')} onPress={onRetry} />
          </>
        )}
      </View>
    </>
  );
}

/**
 * The minimum height holds the space when the box is empty, so the wheel can come and go without a
 * jump.
 */
const styles = StyleSheet.create({
  box: { minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: Spacings.S },
});
