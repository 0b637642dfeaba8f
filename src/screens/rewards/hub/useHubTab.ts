import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { RewardsHubTab } from './RewardsHubTab';

/** The hub stays mounted between visits, so the tab that a visit asks for leaves the route once it shows. */
export function useHubTab(requested: RewardsHubTab | undefined) {
  const navigation = useNavigation();
  const [tab, setTab] = useState<RewardsHubTab>(requested ?? RewardsHubTab.overview);

  useEffect(() => {
    if (!requested) return;
    setTab(requested);
    navigation.setParams({ tab: undefined });
  }, [requested, navigation]);

  return [tab, setTab] as const;
}
