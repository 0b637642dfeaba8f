import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

function openStatement() {
  NavigationService.navigateWithParams(Routes.PICSStack, {
    screen: 'PICSHome',
    params: { backIcon: 'close', navAnimation: NavigationAnimation.FromBottom },
  });
}

export function PersonalInformationStatement({ isDisabled }: { isDisabled: boolean }) {
  const t = useTranslation();

  return (
    <Text type="Label2LightGrey700" textAlign="center">
      {t('settings.selfieSetup.personalInformationStatement.bottomFirstPart')}
      <TextLink
        text={t('settings.selfieSetup.personalInformationStatement.bottomLink')}
        isDisabled={isDisabled}
        onPress={openStatement}
      />
    </Text>
  );
}
