import { Theme } from '#/designKit/theme/Theme';

/** The scroll offset at which the icon has gone and the header's background is complete. */
export const ICON_DROP_POSITION = 56;
export const ICON_CONTAINER_SIZE = 88;
export const BORDER_WIDTH = 4;
export const CARD_RADIUS = Theme.borderRadius.xl;
