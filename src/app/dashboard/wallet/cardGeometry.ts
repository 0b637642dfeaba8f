import { StyleSheet } from 'react-native';
import { CLIPPED } from '#/designKit/theme/clipped';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const SCREEN_HORIZONTAL_PADDING = Spacings.L;
export const CARD_HEIGHT = 198;
export const CARD_CORNER_RADIUS = 16;

/** On the home screen: how far down the second card of the stack starts, and how much of each further one shows. */
export const DEFAULT_FIRST_CARD_OFFSET = 134;
export const DEFAULT_TAGLINE_HEIGHT = 40;
export const CARD_WALLET_MIN_HEIGHT = 134;

export const getStackTop = (index: number): number =>
  index === 0 ? 0 : DEFAULT_FIRST_CARD_OFFSET + (index - 1) * DEFAULT_TAGLINE_HEIGHT;

/** How far the stack reaches behind the round corners of the panel below it. */
const POCKET_DEPTH = Theme.borderRadius.xxl;

export const getStackHeight = (cards: number): number => getStackTop(cards) + POCKET_DEPTH;

export const CARDS_AT_REST = 3;
/** The same for everybody, whatever cards they have: so nothing below the stack jumps when they arrive. */
export const WALLET_REST_HEIGHT = getStackHeight(CARDS_AT_REST);

export const walletPlace = { marginHorizontal: SCREEN_HORIZONTAL_PADDING, marginBottom: -POCKET_DEPTH } as const;

/** Round at the top like its first card, whose shadow would fill the corners. */
export const stackFrame = {
  overflow: CLIPPED,
  borderTopLeftRadius: CARD_CORNER_RADIUS,
  borderTopRightRadius: CARD_CORNER_RADIUS,
} as const;

/** In My Wallet. */
export const CARD_POSITION = 70;
export const FIRST_CARD_HEIGHT = 180;
export const OTHER_CARD_HEIGHT = 153;
export const CARD_MARGIN = 20;
export const HIGHLIGHT_MARGIN = 4;
export const TAP_ACTIVE_OPACITY = 0.9;

export const getCardWidth = (screenWidth: number): number => screenWidth - 2 * SCREEN_HORIZONTAL_PADDING;

export const getCardWidthWithHighlightMargin = (width: number): number => width + 2 * HIGHLIGHT_MARGIN;

/** The layers of a card. Detail and tagline fill the card within the same insets. */
export function createDynamicStyles(screenWidth: number) {
  const size = { width: getCardWidth(screenWidth), height: CARD_HEIGHT };
  const layer = { ...StyleSheet.absoluteFill, paddingHorizontal: Spacings.M, paddingVertical: Spacings.SM } as const;
  return StyleSheet.create({
    frame: { ...size, borderRadius: CARD_CORNER_RADIUS, overflow: 'hidden' },
    inner: { ...size, position: 'absolute' },
    detail: { ...layer, zIndex: 999 },
    tagline: layer,
  });
}
