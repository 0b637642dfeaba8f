/*
 * Offers three ways to bring money in, as a menu that is visible as soon as the route opens. The
 * choices and the close action all pass through `leaveBy`, which hides the menu before it
 * navigates.
 */
import { MoreMenu } from '#/components/moreMenu/MoreMenu';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import './texts';

/**
 * Opens the exchange inputs with Hong Kong dollars already chosen as the currency to buy.
 */
function buyHongKongDollars() {
  NavigationService.replace(Routes.ForeignExchangeStack, {
    screen: 'ForeignExchangeInputs',
    params: { initBuySelection: { currency: CurrencyCode.HKD } },
  });
}

/** Each choice takes the place of this route, so that back from its flow does not bring the menu up again. */
export function AddMoneyModal() {
  const t = useTranslation();
  const { isVisible, hide } = useIsVisible(true);

  // Lets the menu be left once. After it has rendered as hidden, a further press or close does
  // nothing, so a choice is not followed by a `goBack` that would leave the flow just opened.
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
        { name: t('accounts.actions.moneyIn.fx'), onPress: leaveBy(buyHongKongDollars) },
        {
          name: t('accounts.actions.moneyIn.betweenKiv'),
          onPress: leaveBy(() => NavigationService.replace(Routes.OwnAccountTransferStack)),
        },
      ]}
    />
  );
}
