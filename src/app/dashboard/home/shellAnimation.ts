export const BASE_ANIMATION_DURATION = 300;
/** The dashboard's panel and the wallet's cards move together. */
export const MY_WALLET_SLIDE_DURATION = 400;
