/*
 * Chooses the colours of plan cards from the plan's state and whether it is selected. Both style
 * functions deal with available plans first, where selection changes the border and the mark, and
 * then tell the current plan from the rest. Borders are plain strings that hold either a colour or
 * the name of a gradient, so whatever draws them must handle both.
 */
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';

const { black, brand, white } = Colors.Primary;
const { grey100, grey200, grey400, grey500, selection } = Colors.Supporting;
const { Stroke } = Gradients.Insurance;

/**
 * Two equal ends make a gradient that looks flat, so a plain colour fits wherever GradientColors
 * is expected.
 */
export const solid = (colour: string): GradientColors => [colour, colour];

export type MarkColours = { backgroundColor: string; color: string; borderColor: string };

/**
 * Its color equals its background, so what is drawn in it does not show and the grey outline
 * remains.
 */
const EMPTY_MARK: MarkColours = { backgroundColor: white, color: white, borderColor: grey400 };
const FILLED_MARK: MarkColours = { backgroundColor: selection, color: black, borderColor: selection };

export function getCardStyles({ status, isSelected }: { status: PlanSelectState; isSelected: boolean }) {
  const resting = { iconButtonColor: EMPTY_MARK, cardBorderColor: grey200 };
  // Selection counts for available plans alone; below this branch isSelected is not read.
  if (status === PlanSelectState.AVAILABLE) {
    const frame = isSelected ? { iconButtonColor: FILLED_MARK, cardBorderColor: 'S1BlueBlue' } : resting;
    return { ...frame, entryIconColor: Stroke, amountColor: Stroke };
  }
  // The current plan has a filled mark even when it is not selected.
  const held = { iconButtonColor: FILLED_MARK, cardBorderColor: 'Gradients.Insurance.Stroke' };
  const frame = status === PlanSelectState.CURRENT ? held : resting;
  return { ...frame, entryIconColor: solid(grey400), amountColor: solid(black) };
}

export type PlanSelectItemStyle = {
  iconGradientColour: GradientColors;
  /** A colour, or the name of a gradient. */
  borderColour: string;
  amountGradientColour: GradientColors;
  hasIconButton: boolean;
  iconButtonColour: MarkColours;
  highlightedPromotionListItemColor: string;
};

export const setPlanSelectAvailableStyle = (isSelected: boolean): PlanSelectItemStyle => ({
  iconGradientColour: Stroke,
  borderColour: isSelected ? 'S1BlueBlue' : grey200,
  amountGradientColour: Stroke,
  hasIconButton: true,
  iconButtonColour: isSelected ? FILLED_MARK : EMPTY_MARK,
  highlightedPromotionListItemColor: Colors.Label.progress,
});

type State = { status: PlanSelectState; isSelected?: boolean };

/**
 * A missing isSelected means true here: an available plan then gets the 'S1BlueBlue' border and
 * the filled mark. Pass false for the resting look.
 */
export function getPlanSelectModuleStyle({ status, isSelected = true }: State): PlanSelectItemStyle {
  if (status === PlanSelectState.AVAILABLE) return setPlanSelectAvailableStyle(isSelected);
  const isCurrent = status === PlanSelectState.CURRENT;
  return {
    iconGradientColour: solid(grey400),
    borderColour: isCurrent ? 'Gradients.Insurance.Stroke' : grey100,
    amountGradientColour: solid(grey500),
    hasIconButton: false,
    iconButtonColour: isCurrent ? { backgroundColor: brand, color: black, borderColor: brand } : EMPTY_MARK,
    highlightedPromotionListItemColor: grey100,
  };
}
