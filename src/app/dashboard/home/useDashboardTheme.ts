import { useTypedSelector } from '#/core/state/hooks';
import type { SurfaceTheme } from '#/designKit/theme/types';

/** The ground of the dashboard's upper part. KivPlus members can make it dark. */
export function useDashboardTheme(): SurfaceTheme {
  return useTypedSelector((state) => (state.app.enableKivPlusDarkMode ? 'dark' : 'light'));
}
