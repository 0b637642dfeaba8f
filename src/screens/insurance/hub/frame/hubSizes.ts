export const PRODUCT_CARD_HEIGHT = 130;
/** How far the action area reaches over the header. */
export const ACTION_AREA_OFFSET = PRODUCT_CARD_HEIGHT / 2;
export const CONTAINER_MIN_HEIGHT = 174;
