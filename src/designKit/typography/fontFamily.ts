/**
 * Names the single font family, without fallbacks, for platforms other than web.
 */
export const FONT_FAMILY = 'Figtree';
