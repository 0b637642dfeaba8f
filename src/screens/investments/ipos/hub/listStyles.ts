import { Colors } from '#/designKit/colors/Colors';

/** Header, rows and footer share it, so that the list reads as one card. */
export const LIST_ITEM_BACKGROUND_COLOR = Colors.Primary.white;
