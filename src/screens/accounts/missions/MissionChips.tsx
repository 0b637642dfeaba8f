/*
 * Lists the missions as chips and owns the drawer that explains new funds. The parent decides what
 * a press does: getOnPress gets the mission's id and the drawer's visibility, and returns a
 * handler that may navigate away or show the drawer.
 */
import type { RewardDefinitionId } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible, type Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { MissionChip } from './MissionChip';
import type { MissionFragment } from './missions.generated';
import './texts';
import '../rules/texts';

type Props = {
  missions: readonly MissionFragment[];
  /**
   * Returning undefined leaves that chip disabled.
   */
  getOnPress: (id: RewardDefinitionId, newFundsDrawer: Visibility) => (() => void) | undefined;
};

export function MissionChips({ missions, getOnPress }: Props) {
  const t = useTranslation();
  // One drawer serves the whole list, so its state lives here and not in the chip.
  const newFunds = useIsVisible();

  // Hides the drawer first; navigating alone would leave its state visible.
  function addMoney() {
    newFunds.hide();
    NavigationService.navigateWithParams(Routes.AddMoneyModal);
  }

  // Chips are keyed by reward id, so an id must not occur twice in the list.
  return (
    <>
      {missions.map((mission) => (
        <MissionChip
          key={mission.rewardDefinitionId}
          mission={mission}
          onPress={getOnPress(mission.rewardDefinitionId, newFunds)}
        />
      ))}
      <ScrollViewDrawer
        isVisible={newFunds.isVisible}
        title={t('accounts.deposit.missionBonus.mission.newFund')}
        onDismiss={newFunds.hide}
        primaryBtn={{ label: t('accounts.actions.moneyIn'), onPress: addMoney }}
      >
        <Text type="Label1LightBlack" mx="L">
          {t('accounts.deposit.missionBonus.newFundsExplained')}
        </Text>
      </ScrollViewDrawer>
    </>
  );
}
