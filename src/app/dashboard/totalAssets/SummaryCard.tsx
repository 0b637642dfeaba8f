/*
 * Frames a summary card with a pressable title and a body that shows the content, a loading
 * skeleton or an error with a retry. Content wins over loading, so a card that already has data
 * keeps it on screen during a refetch.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { AccountListLoadingSkeleton } from './AccountListLoadingSkeleton';
import { CardTitle } from './CardTitle';
import './texts';

type Props = {
  title: string;
  onTitlePress: () => void;
  isLoading: boolean;
  onRetry: () => Promise<unknown>;
  /** None, once loading has ended, means that it failed. */
  children: ReactNode;
};

/**
 * The ?? falls through for null and undefined alone. A caller that passes false, 0 or an empty
 * string would get a blank body in place of the skeleton or the error.
 */
export function SummaryCard({ title, onTitlePress, isLoading, onRetry, children }: Props) {
  const t = useTranslation();

  return (
    <>
      <CardTitle label={title} onPress={onTitlePress} />
      <View style={styles.body}>
        {children ??
          (isLoading ? (
            <AccountListLoadingSkeleton />
          ) : (
            <ErrorBlock
              imageSize="MODULE"
              titleWhenOnline={t('dashboard.totalAssets.loadFailed')}
              hideDescription
              onRetryPress={onRetry}
            />
          ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, overflow: 'hidden' } });
