import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spacings } from '#/designKit/theme/Spacings';

/** How far the bar floats above the bottom edge. */
export const useTabBarBottomSpacing = (): number => Math.max(useSafeAreaInsets().bottom, Spacings.XXL);
