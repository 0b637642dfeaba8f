import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { FontDisplay, type FontFamilyDefinition } from 'expo-font';
import iconFont from '#/assets/fonts/KivIcons.ttf';
import { ICON_FONT_FAMILY } from '#/designKit/icon/KivIcon';

/** One family with weights: Chinese, which falls back to the system's font, then keeps its weight. */
export const FONT_FAMILIES: FontFamilyDefinition[] = [
  {
    fontFamily: 'Figtree',
    fontDefinitions: [
      { path: Figtree_400Regular, weight: 400, display: FontDisplay.SWAP },
      { path: Figtree_500Medium, weight: 500, display: FontDisplay.SWAP },
      { path: Figtree_700Bold, weight: 700, display: FontDisplay.SWAP },
    ],
  },
  // No other font has these glyphs, so they stay blank until it is there.
  { fontFamily: ICON_FONT_FAMILY, fontDefinitions: [{ path: iconFont, weight: 400, display: FontDisplay.BLOCK }] },
];
