export const CHEVRON_ICON_SIZE = 16;
/** Nothing uses it yet. */
export const TAB_ICON_SIZE = 24;
