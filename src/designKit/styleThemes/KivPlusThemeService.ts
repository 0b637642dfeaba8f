import { StyleRegistry } from './StyleRegistry';

/** The one place that switches between the two style themes. */
export const KivPlusThemeService = {
  setTheme(isKivPlus: boolean): void {
    StyleRegistry.setTheme(isKivPlus ? 'kivPlus' : 'default');
  },
};
