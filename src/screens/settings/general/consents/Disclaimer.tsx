/*
 * Shows a centred sentence that ends in an underlined link to the PICSHome screen. The sentence is
 * joined from text, link and full stop, so translations must keep the link last. isDisabled
 * affects the link alone.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

/**
 * The params are nested: PICSStack opens its PICSHome screen and hands it backIcon.
 */
const openStatement = () =>
  NavigationService.navigateWithParams(Routes.PICSStack, { screen: 'PICSHome', params: { backIcon: 'chevronBack' } });

export function Disclaimer({ isDisabled }: { isDisabled: boolean }) {
  const t = useTranslation();

  return (
    <Text type="Label2LightGrey700" textAlign="center">
      {t('settings.appSettings.marketing.disclaimerPics')}
      <TextLink
        withUnderline
        text={t('settings.appSettings.marketing.disclaimerPicsLink')}
        isDisabled={isDisabled}
        onPress={openStatement}
      />
      {t('common.dot')}
    </Text>
  );
}
