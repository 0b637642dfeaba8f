import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import './texts';

interface InfoButtonProps {
  onPress: () => void;
  size?: number;
  color?: string;
  paddingLeft?: number;
}

export function InfoButton({
  onPress,
  size = 16,
  color = Colors.Supporting.grey700,
  paddingLeft = 9,
}: InfoButtonProps) {
  const t = useTranslation();
  return (
    <PressableOpacity
      aria-label={t('transactions.button.moreInfo')}
      onPress={onPress}
      rootStyle={{ marginLeft: paddingLeft }}
    >
      <Icon name="moreInfo" size={size} color={color} />
    </PressableOpacity>
  );
}
