import { Button } from '#/designKit/button/Button';

type Props = { label: string; isActive: boolean; onPress: () => void };

export function FilterPill({ label, isActive, onPress }: Props) {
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
