import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { ContentTheme } from '#/designKit/theme/types';

export type BarStyle = 'light-content' | 'dark-content';

export const getBarStyle = (theme?: ContentTheme): BarStyle => (theme === 'light' ? 'light-content' : 'dark-content');

/** The status bar always lies over the app. Where it must be opaque, the top bar draws the strip behind it. */
export function setStatusBar(barStyle: BarStyle): void {
  StatusBar.setBarStyle(barStyle, true);
}

type Options = { withManagedStatusBar?: boolean; refreshStatusBar?: boolean };

/** Sets the status bar whenever the calling screen gains focus, or renders while it has it. */
export function useStatusBar(barStyle: BarStyle, { withManagedStatusBar, refreshStatusBar }: Options = {}): void {
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (withManagedStatusBar && !refreshStatusBar) return;
    if (navigation?.isFocused() ?? true) setStatusBar(barStyle);
    return navigation?.addListener('focus', () => setStatusBar(barStyle));
  });
}
