/** Width to height of the payment card's picture: that of a real card, 85.6 by 53.98 mm. */
export const ASPECT_RATIO = 85.6 / 53.98;

/** How far the shadow plate behind a card's picture is drawn in from its top and sides. */
export const CARD_SHADOW_INSET = 8;
