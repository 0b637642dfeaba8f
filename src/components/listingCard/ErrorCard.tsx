/*
 * Shows a failed load inside a `ListingCard`, so the title stays in place while an error block
 * with a retry stands where the rows would be.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { ListingCard, type ListingCardProps } from './ListingCard';

type Props = Pick<ListingCardProps, 'title' | 'addTopPadding'> & { errorTitle?: string; refetch: () => unknown };

/**
 * A missing `errorTitle` falls back to the general text, while an empty one is kept. `refetch` is
 * called without arguments, so nothing from the press reaches it.
 */
export function ErrorCard({ errorTitle, refetch, ...card }: Props) {
  const t = useTranslation();
  return (
    <ListingCard {...card}>
      <View style={styles.body}>
        <ErrorBlock
          imageSize="MODULE"
          titleWhenOnline={errorTitle ?? t('accounts.error.card')}
          hideDescription
          onRetryPress={() => refetch()}
        />
      </View>
    </ListingCard>
  );
}

const styles = StyleSheet.create({ body: { padding: Spacings.M } });
