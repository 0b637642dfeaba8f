import type { SurfaceTheme } from '#/designKit/theme/types';

export const ButtonTypes = { primary: 'primary', secondary: 'secondary', tertiary: 'tertiary' } as const;
export type ButtonTypes = keyof typeof ButtonTypes;

export type ButtonSize = 'SM' | 'LG';

/** How templates, footers, modals and boxes are told about a button. */
export type ButtonRecord = {
  label: string;
  onPress?: () => void;
  isLoading?: boolean;
  isDisabled?: boolean;
  theme?: SurfaceTheme;
  testID?: string;
  type?: ButtonTypes;
};
