/*
 * Opens the address migration when the home screen is shown and the migration is due, and
 * remembers this for as long as the calling component stays mounted.
 */
import { useEffect, useRef } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useStructuredAddressMigration } from '#/screens/settings/profile/address/useStructuredAddressMigration';

/** Opens the migration over the home screen, once in a login. The customer may put it off. */
export function useAddressMigrationPrompt(): void {
  const { shouldShowOverlay } = useStructuredAddressMigration();
  const isDue = useIsShown() && shouldShowOverlay;
  // Returning from the migration can make isDue true again, and without this mark the screen would
  // open anew.
  const hasOpened = useRef(false);

  useEffect(() => {
    if (!isDue || hasOpened.current) return;
    hasOpened.current = true;
    NavigationService.navigateWithParams(Routes.StructuredAddressMigration, {
      navAnimation: NavigationAnimation.FromBottom,
    });
  }, [isDue]);
}
