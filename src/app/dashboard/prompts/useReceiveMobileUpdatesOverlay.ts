import { useNow } from '#/components/dates/useNow';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useMarketingPreferencesQuery } from '#/domain/content/marketing/mobileUpdates.generated';
import { useReceiveMobileUpdatesOverlayCache } from '#/screens/discover/mobileUpdates/useReceiveMobileUpdatesOverlayCache';
import { useLoginRecord } from '../splash/useLoginRecord';

const LOGINS_BEFORE = 5;
const MOST_SKIPS = 2;
const PAUSE = 30 * 24 * 3_600_000;

/** Asks a customer who has refused marketing calls once more, a month later a second time, and then no longer. */
export function useReceiveMobileUpdatesOverlay() {
  const isOffered = useIsCustomerFeatureFlagEnabled('customer_telemarketing_consent');
  const { loginCount, isLoading } = useLoginRecord();
  const { skipCount, skippedAt, ...skips } = useReceiveMobileUpdatesOverlayCache();
  const pauseEndsAt = skippedAt && skippedAt.getTime() + PAUSE;
  const now = useNow(pauseEndsAt);
  const mayAsk =
    isOffered && loginCount > LOGINS_BEFORE && skipCount < MOST_SKIPS && (!pauseEndsAt || now > pauseEndsAt);
  const { data, loading } = useMarketingPreferencesQuery({ skip: skips.isLoading || !mayAsk });
  return {
    shouldShowOverlay: mayAsk && data?.customer.preferences.marketingConsents.phoneCalls === false,
    isLoading: isLoading || skips.isLoading || loading,
  };
}
