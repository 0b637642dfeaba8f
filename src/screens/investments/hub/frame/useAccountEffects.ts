import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { getInvalidateInvestmentRelatedQueries } from '#/core/events/getInvalidateInvestmentRelatedQueries';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedDispatch } from '#/core/state/hooks';
import { getMutualFundTradingStatus } from '../../funds/mutualFundsSlice';
import { getInvestmentPermissions } from '../../state/accountState';
import { notifyIAMSLoginEvent } from '../../state/notifyIAMSLoginEvent';
import { useForceReviewUpdatedTnc } from './useForceReviewUpdatedTnc';

/** One for the whole app: going back and forth quickly makes one burst. */
const invalidateInvestmentQueries = getInvalidateInvestmentRelatedQueries('debounce', 10_000);

/** What has to be fresh whenever the hub comes to the front. None of it is waited for. */
export function useAccountEffects(selectedTab: string) {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const isReviewForced = useIsCustomerFeatureFlagEnabled('invest_force_review_updated_tnc');
  const terms = useForceReviewUpdatedTnc({ lazy: true, skip: !isReviewForced });

  const refreshAccount = useEffectEvent(() => {
    void dispatch(getInvestmentPermissions());
    void terms.refetch();
    // A failure has been logged, and leaves the last known status.
    dispatch(getMutualFundTradingStatus()).catch(() => undefined);
  });
  useEffect(() => {
    if (isFocused) refreshAccount();
  }, [isFocused]);
  // When it opens, its views have just asked.
  const wasShown = useRef(false);
  useEffect(() => {
    if (!isFocused || selectedTab !== 'Home') return;
    if (wasShown.current) invalidateInvestmentQueries();
    wasShown.current = true;
  }, [isFocused, selectedTab]);
  useEffectOnce(() => dispatch(notifyIAMSLoginEvent()));
}
