import '../texts';
import { Image } from 'react-native';
import { getTabBarIconSize } from '#/components/bottomTabBar/sizes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { ActionDisc } from './ActionDisc';

export function StaticActionButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  const size = getTabBarIconSize(useDimensions().select);

  return (
    <ActionDisc onPress={onPress} testID="BottomTabBarActionsButton">
      <Image aria-hidden source={getImage('xWhite')} style={{ width: size, height: size }} />
      <Text type="Label2MediumWhite">{t('common.tabs.actions')}</Text>
    </ActionDisc>
  );
}
