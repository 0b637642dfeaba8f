/** Width to height of the pictures about KivPicks, which are the content service's cards. */
export const PICTURE_RATIO = 342 / 200;
