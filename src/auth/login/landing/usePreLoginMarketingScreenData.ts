import type { AppState } from '#/core/state/appSlice';
import { Colors } from '#/designKit/colors/Colors';
import type { ImageType } from '#/designKit/theme/ImageType';

/** As the content service writes them. */
export const PreLoginTheme = { TrustBlue: 'Trust Blue', White: 'White', Black: 'Black' } as const;

const BACKGROUNDS = new Map<string, string>([
  [PreLoginTheme.TrustBlue, Colors.Primary.brand],
  [PreLoginTheme.White, Colors.Primary.white],
  [PreLoginTheme.Black, Colors.Primary.black],
]);

export function usePreLoginMarketingScreenData(content: AppState['preLoginMarketingScreenData']) {
  if (!content) return null;
  const { theme, image } = content;
  const kivIcon: ImageType = theme === PreLoginTheme.Black ? 'kivLogoWhiteBlue' : 'kivCardBlackBlue';
  return { backgroundColor: BACKGROUNDS.get(theme), kivIcon, image, theme };
}
