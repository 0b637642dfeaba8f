// biome-ignore-all lint/correctness/noComponentHookFactories: called once per module, never while rendering
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ScreenDimensions } from '#/designKit/theme/screenDimensions';
import { useDimensions } from '#/designKit/theme/useDimensions';

type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/** Turns styles, fixed or depending on the screen, into a hook. A sheet is built once per screen size. */
export function createDynamicStyleSheet<Styles extends NamedStyles>(
  definition: Styles | ((dimensions: ScreenDimensions) => Styles),
): () => Readonly<Styles> {
  if (typeof definition !== 'function') {
    const sheet = StyleSheet.create(definition);
    return function useStaticStyleSheet() {
      return sheet;
    };
  }

  const sheets = new WeakMap<ScreenDimensions, Readonly<Styles>>();
  const getSheet = (dimensions: ScreenDimensions) => {
    const sheet = sheets.get(dimensions) ?? StyleSheet.create(definition(dimensions));
    sheets.set(dimensions, sheet);
    return sheet;
  };

  return function useDynamicStyleSheet() {
    return getSheet(useDimensions());
  };
}
