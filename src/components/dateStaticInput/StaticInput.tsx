import { StaticInput as PickerField, type StaticInputProps } from '#/components/staticInput/StaticInput';

type Props = Pick<
  StaticInputProps,
  'placeholder' | 'value' | 'onPress' | 'onRemove' | 'isDisabled' | 'errorMessage' | 'testID'
>;

/** The field of a date: a calendar icon, or a clear button while it has `onRemove`. */
export function StaticInput(props: Props) {
  return <PickerField {...props} iconName="date" showDownButton={false} />;
}
