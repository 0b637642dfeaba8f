import { useSafeAreaInsets } from 'react-native-safe-area-context';

const SPACE_BELOW_LIST = 24;

/** The space that keeps the end of a list clear of the bottom safe area. */
export function useDummyBottomPadding(): number {
  return useSafeAreaInsets().bottom + SPACE_BELOW_LIST;
}
