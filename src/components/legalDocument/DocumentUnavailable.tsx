/*
 * Stands in for a document with a titled error and a way to try again. `onRetry` may return
 * anything, a promise included, and nothing here waits for it.
 */
import '#/components/viewers/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';

export function DocumentUnavailable({ onRetry }: { onRetry: () => unknown }) {
  const t = useTranslation();
  return (
    <View style={styles.area}>
      <ErrorBlock titleWhenOnline={t('components.pdf.error.title')} onRetryPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, paddingHorizontal: Spacings.L } });
