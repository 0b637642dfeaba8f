/*
 * Takes the requested tab and the entry source out of the route's parameters, the first into state
 * and the second into one analytics event. Each effect then clears its own parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import type { RouteParams } from '#/core/navigation/routes';
import { MartechRewardHubEventNames, rewardHubTaggings } from '../campaigns/progress/rewardHubTaggings';
import { RewardsHubTab } from './RewardsHubTab';

/** The hub stays mounted between visits, so what a visit brings leaves the route once it has served. */
export function useHubVisit({ source, tab: requested }: NonNullable<RouteParams['RewardsHubHome']> = {}) {
  const navigation = useNavigation();
  const [tab, setTab] = useState<RewardsHubTab>(requested ?? RewardsHubTab.overview);

  useEffect(() => {
    if (!requested) return;
    setTab(requested);
    navigation.setParams({ tab: undefined });
  }, [requested, navigation]);

  useEffect(() => {
    if (!source) return;
    Tagger.track(rewardHubTaggings[MartechRewardHubEventNames.VIEW_REWARDS_HUB], {
      [EventTaggingAttributeName.EntryPoint]: source,
    });
    // Without this, a later visit from the same source would bring an unchanged value, the effect
    // would not run and the visit would go uncounted. The same holds for the tab above.
    navigation.setParams({ source: undefined });
  }, [source, navigation]);

  return [tab, setTab] as const;
}
