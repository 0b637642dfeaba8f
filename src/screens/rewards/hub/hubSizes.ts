export const CHEVRON_ICON_SIZE = 16;
/** Not in use; its name is fixed. */
export const TAB_ICON_SIZE = 24;
