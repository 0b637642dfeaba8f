/*
 * Chooses between an error, a skeleton, an empty message and nothing, so that a page can put it
 * above its rows without a condition of its own.
 */
import './texts';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import type { usePriceAlerts } from './usePriceAlerts';

type Props = Pick<ReturnType<typeof usePriceAlerts>, 'alerts' | 'hasError' | 'refetch'>;

/** What stands in for the list while it loads, has failed or is empty. */
export function NoAlerts({ alerts, hasError, refetch }: Props) {
  const t = useTranslation();
  // The error shows only if there is no list at all; after a failed reload the known alerts stay.
  if (!alerts)
    return hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <LoadingActivityItemSkeleton />;
  if (alerts.length > 0) return null;
  return (
    <EmptyCardBody
      animationType="NoRule"
      title={t('accounts.fx.priceAlert.triggers.empty')}
      description={t('accounts.fx.priceAlert.intro')}
    />
  );
}
