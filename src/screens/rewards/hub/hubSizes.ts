export const CHEVRON_ICON_SIZE = 16;
export const TAB_ICON_SIZE = 24;
