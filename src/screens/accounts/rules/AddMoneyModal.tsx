import { MoreMenu } from '#/components/moreMenu/MoreMenu';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useNavigateToFxFlow } from '../home/useNavigateToFxFlow';
import './texts';

/** Each choice takes the place of this route, so that back from its flow does not bring the menu up again. */
export function AddMoneyModal() {
  const t = useTranslation();
  const { isVisible, hide } = useIsVisible(true);
  const { replaceWithFxFlow } = useNavigateToFxFlow();

  const leaveBy = (navigate: () => void) => () => {
    if (!isVisible) return;
    hide();
    navigate();
  };

  return (
    <MoreMenu
      isVisible={isVisible}
      onClose={leaveBy(NavigationService.goBack)}
      menuItems={[
        {
          name: t('accounts.actions.moneyIn.otherBanks'),
          onPress: leaveBy(() => NavigationService.replace(Routes.PullFundsFlow, {})),
        },
        { name: t('accounts.actions.moneyIn.fx'), onPress: leaveBy(replaceWithFxFlow) },
        {
          name: t('accounts.actions.moneyIn.betweenKiv'),
          onPress: leaveBy(() => NavigationService.replace(Routes.OwnAccountTransferStack)),
        },
      ]}
    />
  );
}
