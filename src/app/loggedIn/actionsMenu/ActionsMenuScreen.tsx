import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedSelector } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { KivActionButton } from './KivActionButton';

export function ActionsMenuScreen() {
  const menu = useIsVisible(true);
  const isDarkMode = useTypedSelector((state) => state.app.enableKivPlusDarkMode);
  const isFocused = useIsFocused();

  // The bills hub has much code, which arrives while the customer chooses.
  useEffect(() => void preloadScreens(Routes.BillPaymentActionScreen), []);

  // An approval has closed the menu and taken its place. Nobody sees the route that is left.
  useRefetchOnReturn(() => !menu.isVisible && NavigationService.goBack());

  // The menu lies above all screens, and must not cover one that a link has opened meanwhile.
  if (!isFocused) return null;

  return (
    <KivActionButton.Animated
      isExpanded={menu.isVisible}
      isDarkMode={isDarkMode}
      onToggle={menu.toggle}
      onClose={menu.hide}
      onAfterClose={NavigationService.goBack}
    />
  );
}
