/*
 * Draws the hub's tabs from the values of RewardsHubTab, so a tab added there appears here and
 * needs a text under its own key. The parent keeps the selection, through the props passed on.
 */
import './texts';
import { BaseAnimatedTabs } from '#/components/animatedTabs/BaseAnimatedTabs';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { RewardsHubTab } from './RewardsHubTab';

type Props = { selectedTab: RewardsHubTab; onTabPress: (tab: RewardsHubTab) => void };

export function RewardsHubTabMenuBar(props: Props) {
  const t = useTranslation();
  return (
    <BaseAnimatedTabs
      {...props}
      items={Object.values(RewardsHubTab).map((key) => ({ key, label: t(`discover.rewards.hub.tab.${key}`) }))}
      lineBackgroundColor={Colors.Supporting.grey200}
    />
  );
}
