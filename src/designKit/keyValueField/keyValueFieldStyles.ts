/*
 * Holds the fonts and the layout of a key-value row. The component lists optional styles such as
 * the top alignment after the basic ones, so that they win.
 */
import { StyleSheet } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

export const FONT_KEY: FontType = 'Label2LightGrey700';
export const FONT_VALUE: FontType = 'Label1BoldBlack';
/**
 * The error fonts keep the level and weight of the plain ones, so an error recolours the row
 * without moving it.
 */
export const ERROR_FONT_KEY: FontType = 'Label2LightNegative';
export const ERROR_FONT_VALUE: FontType = 'Label1BoldNegative';

/**
 * `space-between` shows when both columns have weight 0, since a column with a flex weight takes
 * up the free room itself.
 */
export const keyValueFieldStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  rowAlignedTop: { alignItems: 'flex-start' },
  keyColumn: { flexDirection: 'row', alignItems: 'center' },
  valueColumn: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  fullHeight: { alignSelf: 'stretch' },
  /** Lets a word that is longer than the column break in a browser. */
  valueText: { flexShrink: 1 },
  valueElement: { flexShrink: 1, alignItems: 'flex-end' },
  labelIcon: { marginLeft: Spacings.XS, marginBottom: Spacings.XXS },
  drawerIcon: { marginLeft: Spacings.S },
});
