/*
 * Puts the limit slider in a drawer and feeds it from a query that goes to the network instead of
 * answering from the cache. The query sits here, above the keyed child: when isVisible flips, the
 * child is mounted anew and forgets the chosen amount, while the query and its data stay.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { useGetRemainingCryptoLimitQuery } from '#/domain/investments/virtualAssets/virtualAssets.generated';
import { CryptoLimitIncrement } from './CryptoLimitIncrement';

export function CryptoLimitIncrementDrawer({ isVisible, onDismiss }: { isVisible: boolean; onDismiss: () => void }) {
  const t = useTranslation();
  const { data, loading, error, refetch } = useGetRemainingCryptoLimitQuery({ fetchPolicy: 'network-only' });

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('investments.va.cryptoLimitIncrementDrawer.title')}
      onDismiss={onDismiss}
    >
      <CryptoLimitIncrement
        // Opens on the limit that the customer has now, whatever was tried before.
        key={String(isVisible)}
        isLoading={loading}
        isError={error !== undefined}
        cryptoLimitData={data}
        onRetry={refetch}
        onDismiss={onDismiss}
      />
    </ScrollViewDrawer>
  );
}
