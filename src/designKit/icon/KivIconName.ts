import glyphMap from '#/assets/fonts/iconGlyphs.json';

export type KivIconName = keyof typeof glyphMap;

/** For names that arrive from the server or from content. */
export function isKivIcon(name: unknown): name is KivIconName {
  return typeof name === 'string' && Object.hasOwn(glyphMap, name);
}

export const KivIconNameList: readonly KivIconName[] = Object.keys(glyphMap).filter(isKivIcon);
