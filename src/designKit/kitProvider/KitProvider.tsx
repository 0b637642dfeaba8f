import { type ReactNode, useLayoutEffect } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { KivPlusThemeService } from '#/designKit/styleThemes/KivPlusThemeService';
import { FocusRing } from './FocusRing';
import { FontLoader } from './FontLoader';

/** What the kit needs once above all screens: its fonts, the focus ring and the running style theme. */
export function KitProvider({ children }: { children: ReactNode }) {
  // The theme follows the flag, so whatever clears the flag, such as a logout, ends the KivPlus look too.
  const isKivPlus = useTypedSelector((state) => state.app.enableKivPlusDarkMode);
  useLayoutEffect(() => KivPlusThemeService.setTheme(isKivPlus), [isKivPlus]);

  return (
    <FontLoader>
      <FocusRing />
      {children}
    </FontLoader>
  );
}
