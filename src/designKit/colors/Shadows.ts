import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from './Colors';
import { colorOfOpacity } from './colorOfOpacity';

type Shadow = { y: number; opacity: number; radius: number; elevation: number; web?: string };

function shadow({ y, opacity, radius, elevation, web }: Shadow): ViewStyle {
  return Platform.select<ViewStyle>({
    // Unlike the `shadow…` styles, a box shadow survives a card that clips its content.
    ios: { boxShadow: `0px ${y}px ${2 * radius}px ${colorOfOpacity(Colors.Primary.black, opacity)}` },
    android: { elevation },
    default: web ? { boxShadow: `rgb(0 0 0 / 35%) ${web}` } : {},
  });
}

export const ShadowsGrouped = {
  card: {
    ShadowA: shadow({ y: 2, opacity: 0.25, radius: 3.84, elevation: 5, web: '0px 2px 8px 0px' }),
    ShadowB: shadow({ y: 1, opacity: 0.22, radius: 2.22, elevation: 3, web: '0px 1px 4px 0px' }),
    ShadowBPressed: shadow({ y: 1, opacity: 0.18, radius: 1, elevation: 1, web: '0px 1px 1px 0px' }),
    KivCardShadow: shadow({ y: 30, opacity: 0.3, radius: 30, elevation: 20 }),
  },
};

/** The shadows of cards. Modules and bars have softer ones in `moduleShadows`. */
export const Shadows = StyleSheet.create({ ...ShadowsGrouped.card });
