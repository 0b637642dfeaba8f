import { Text } from '#/designKit/text/Text';

export type LabelProps = {
  label: string;
  hasErrorStyling?: boolean;
  isDisabled?: boolean;
  testID?: string;
};

function getLabelColor({ hasErrorStyling, isDisabled }: Omit<LabelProps, 'label'>) {
  if (isDisabled) return 'Grey500';
  return hasErrorStyling ? 'Negative' : 'Grey700';
}

/** The font of a label that lies in an empty field, as its placeholder does. */
export const getFloatingLabelFont = (state: Omit<LabelProps, 'label'>) => `BodyLight${getLabelColor(state)}` as const;

/** A label that stays in place. Screen readers get its words from the field itself. */
export function Label({ label, testID, ...state }: LabelProps) {
  return (
    <Text aria-hidden type={`Label2Light${getLabelColor(state)}`} textAlign="center" testID={testID}>
      {label}
    </Text>
  );
}
