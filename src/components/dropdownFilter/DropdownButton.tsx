import { Button } from '#/designKit/button/Button';

type Props = { label: string; isActive: boolean; onPress: () => void };

/** One filter in a bar. It is filled while the filter is set. */
export function DropdownButton({ label, isActive, onPress }: Props) {
  return (
    <Button
      size="SM"
      type={isActive ? 'primary' : 'secondary'}
      rightIcon={isActive ? undefined : 'chevronDown'}
      label={label}
      onPress={onPress}
      isCapsule
      enableAndroidLabelWrapFix
    />
  );
}
