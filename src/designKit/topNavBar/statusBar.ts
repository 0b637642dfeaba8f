import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { ContentTheme } from '#/designKit/theme/types';

type BarStyle = 'light-content' | 'dark-content';

export const getBarStyle = (theme?: ContentTheme): BarStyle => (theme === 'light' ? 'light-content' : 'dark-content');

/** The status bar always lies over the app. Where it must be opaque, the top bar draws the strip behind it. */
export function setStatusBar(barStyle: BarStyle): void {
  StatusBar.setBarStyle(barStyle, true);
}

type Options = { withManagedStatusBar?: boolean; refreshStatusBar?: boolean };

type Claim = { screen: unknown; barStyle: BarStyle };

/** Of all that are mounted, the latest last. */
let claims: readonly Claim[] = [];

/** Sets the status bar whenever the calling screen gains focus, or renders while it has it. */
export function useStatusBar(barStyle: BarStyle, { withManagedStatusBar, refreshStatusBar }: Options = {}): void {
  const navigation = use(NavigationContext);
  const isManaged = Boolean(withManagedStatusBar) && !refreshStatusBar;

  useEffect(() => {
    if (isManaged) return;
    if (navigation?.isFocused() ?? true) setStatusBar(barStyle);
    return navigation?.addListener('focus', () => setStatusBar(barStyle));
  });

  // A page that was laid over its screen leaves without any change of focus, so it hands the status bar back itself.
  useEffect(() => {
    if (isManaged) return;
    const claim = { screen: navigation, barStyle };
    claims = [...claims, claim];
    return () => {
      claims = claims.filter((other) => other !== claim);
      const beneath = claims.findLast(({ screen }) => screen === navigation);
      if (beneath && navigation?.isFocused()) setStatusBar(beneath.barStyle);
    };
  }, [navigation, barStyle, isManaged]);
}
