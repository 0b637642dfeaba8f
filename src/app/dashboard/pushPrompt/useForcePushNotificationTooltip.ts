import { useTooltip } from '#/components/tutorialTooltip/useTooltip';
import { useTypedSelector } from '#/core/state/hooks';
import { TooltipKey } from '#/core/state/TooltipKey';

type Options = { isLoading: boolean; shouldShowTooltip: boolean };

export function useForcePushNotificationTooltip({ isLoading, shouldShowTooltip }: Options) {
  const isAllRegisteredTooltipsShown = useTypedSelector(({ app }) =>
    (app.registeredTooltips ?? []).every((key) => app.alreadyShownTooltips?.includes(key)),
  );
  const { showTooltip, alreadyShownTooltips, setTooltipWasShown } = useTooltip({
    tooltipType: TooltipKey.CUSTOMER_TOP_NAV_BAR_NOTIFICATION_BUTTON,
    dependentTooltips: [TooltipKey.APP_V2_TUTORIAL],
    // While nobody knows yet whether it will show, the popup has to wait for it.
    shouldRegisterTooltip: isLoading || shouldShowTooltip,
  });

  return {
    // Before the list has loaded, a customer who knows the tooltip would see it flash.
    isVisible: showTooltip && alreadyShownTooltips !== null && !isLoading && shouldShowTooltip,
    hide: setTooltipWasShown,
    isAllRegisteredTooltipsShown,
  };
}
