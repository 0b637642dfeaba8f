import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

const openStatement = () =>
  NavigationService.navigateWithParams(Routes.PICSStack, {
    screen: 'PICSHome',
    params: { backIcon: 'close', showMoreMenu: false, navAnimation: NavigationAnimation.FromBottom },
  });

export function SecuritySettingsPIC() {
  const t = useTranslation();

  return (
    <Text type="BodyLightGrey700" mx="L" my="L">
      {t('settings.securitySettings.updateBiometric.pics.firstPart')}
      <TextLink withUnderline text={t('settings.securitySettings.updateBiometric.pics.link')} onPress={openStatement} />
      {t('settings.securitySettings.updateBiometric.pics.secondPart')}
    </Text>
  );
}
