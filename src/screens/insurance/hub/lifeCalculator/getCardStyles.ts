/*
 * Picks the icon and text colours of a plan card by whether it is selected. `as const` keeps the
 * text types as literals, so that they can be passed to `Text`.
 */
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';

const { selection, grey200, grey400 } = Colors.Supporting;

const SELECTED = {
  iconStyle: { backgroundColor: selection, borderColor: selection, color: Colors.Primary.black },
  textColors: {
    productName: 'Label2LightWhite',
    price: 'H2BoldWhite',
    currency: 'H4LightWhite',
    description: 'Label2LightWhite',
    descriptionBold: 'Label2BoldWhite',
  },
} as const;

/**
 * The tick has the colour of its circle, so it can't be seen but still holds its place, and the
 * name doesn't shift on selection.
 */
const NOT_SELECTED = {
  iconStyle: { backgroundColor: grey200, borderColor: grey400, color: grey200 },
  textColors: {
    productName: 'Label2LightGrey700',
    price: 'H2BoldBlack',
    currency: 'H4LightBlack',
    description: 'Label2LightBlack',
    descriptionBold: 'Label2BoldBlack',
  },
} as const;

/**
 * The gradient is returned in both cases; the card decides whether to draw it.
 */
export const getCardStyles = (isSelected: boolean) => ({
  ...(isSelected ? SELECTED : NOT_SELECTED),
  selectedContainerColor: Gradients.Main.Credit,
});
