import { Text } from '#/designKit/text/Text';

export const DEFAULT_FONT = 'H3LightGrey700';
export const DEFAULT_ERROR_FONT = 'H3LightNegative';
export const DEFAULT_DISABLED_FONT = 'H3LightGrey500';
export const EXPANDED_FONT = 'Label2LightGrey700';
export const EXPANDED_ERROR_FONT = 'Label2LightNegative';
export const EXPANDED_DISABLED_FONT = 'Label2LightGrey500';

export type LabelProps = {
  label: string;
  hasErrorStyling?: boolean;
  isDisabled?: boolean;
  testID?: string;
};

/** The font of a label that lies in an empty field, as its placeholder does. */
export function getFloatingLabelFont({ hasErrorStyling, isDisabled }: Omit<LabelProps, 'label'>) {
  if (isDisabled) return DEFAULT_DISABLED_FONT;
  return hasErrorStyling ? DEFAULT_ERROR_FONT : DEFAULT_FONT;
}

function getLabelFont({ hasErrorStyling, isDisabled }: Omit<LabelProps, 'label'>) {
  if (isDisabled) return EXPANDED_DISABLED_FONT;
  return hasErrorStyling ? EXPANDED_ERROR_FONT : EXPANDED_FONT;
}

/** A label that stays in place. Screen readers get its words from the field itself. */
export function Label({ label, testID, ...state }: LabelProps) {
  return (
    <Text aria-hidden type={getLabelFont(state)} textAlign="center" testID={testID}>
      {label}
    </Text>
  );
}
