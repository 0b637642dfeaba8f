import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import './texts';

const ICON_SIZE = 24;

type Props = { direction: 'decrease' | 'increase'; fieldLabel?: string; isDisabled?: boolean; onPress: () => void };

export function StepButton({ direction, fieldLabel = '', isDisabled, onPress }: Props) {
  const t = useTranslation();
  return (
    <IconButton
      icon={direction === 'increase' ? 'add' : 'minus'}
      size={ICON_SIZE}
      padding={0}
      color={Colors.Primary.brand}
      pressableType="opacity"
      aria-label={t(direction === 'increase' ? 'common.input.increase' : 'common.input.decrease', {
        field: fieldLabel,
      }).trim()}
      disabled={isDisabled}
      onPress={onPress}
    />
  );
}
