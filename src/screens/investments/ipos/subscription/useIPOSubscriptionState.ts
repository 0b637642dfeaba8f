import { useState } from 'react';
import { config } from '#/core/config/config';
import type { IpoItem } from '../ipoStatuses';

export type SubscriptionOption = IpoItem['subscriptionOptions'][number];

export function useIPOSubscriptionState({ ipoApplicationDetail }: { ipoApplicationDetail: IpoItem }) {
  const { application, subscriptionOptions } = ipoApplicationDetail;
  const isEditMode = config.investments.isIpoEditOrderEnabled && application !== null;
  const [selectedSubscriptionOption, setSelectedSubscriptionOption] = useState(subscriptionOptions[0]);

  // A changed application, or one read again, brings its own choice back.
  const appliedOption = isEditMode
    ? subscriptionOptions.find(({ offerShares }) => offerShares === application.numberOfSharesApplied)
    : undefined;
  const [lastAppliedOption, setLastAppliedOption] = useState<SubscriptionOption>();
  if (appliedOption !== lastAppliedOption) {
    setLastAppliedOption(appliedOption);
    if (appliedOption) setSelectedSubscriptionOption(appliedOption);
  }

  return { isEditMode, selectedSubscriptionOption, setSelectedSubscriptionOption };
}
