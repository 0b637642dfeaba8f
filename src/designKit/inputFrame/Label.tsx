import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';

export const DEFAULT_FONT = 'H3LightGrey700';
export const DEFAULT_ERROR_FONT = 'H3LightNegative';
export const DEFAULT_DISABLED_FONT = 'H3LightGrey500';
export const EXPANDED_FONT = 'Label2LightGrey700';
export const EXPANDED_ERROR_FONT = 'Label2LightNegative';
export const EXPANDED_DISABLED_FONT = 'Label2LightGrey500';

export type LabelProps = {
  label: string;
  /** Above a focused or filled field, not in its place. */
  isExpanded: boolean;
  hasErrorStyling?: boolean;
  isDisabled?: boolean;
  testID?: string;
};

export function getLabelFont({ isExpanded, hasErrorStyling, isDisabled }: Omit<LabelProps, 'label'>): FontType {
  if (isDisabled) return isExpanded ? EXPANDED_DISABLED_FONT : DEFAULT_DISABLED_FONT;
  if (hasErrorStyling) return isExpanded ? EXPANDED_ERROR_FONT : DEFAULT_ERROR_FONT;
  return isExpanded ? EXPANDED_FONT : DEFAULT_FONT;
}

export function getBoxedLabelFont({ hasErrorStyling, isDisabled }: Omit<LabelProps, 'label' | 'isExpanded'>): FontType {
  return hasErrorStyling && !isDisabled ? 'BodyLightNegative' : 'BodyLightGrey700';
}

/** A label that stays in place. Screen readers get its words from the field itself. */
export function Label({ label, testID, ...state }: LabelProps) {
  return (
    <Text aria-hidden type={getLabelFont(state)} textAlign="center" testID={testID}>
      {label}
    </Text>
  );
}
