/*
 * Renders the terms statement under the missions, as a sentence with a link in the middle that
 * opens the terms screen from the bottom.
 */
import '#/domain/content/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { useTermsAndConditions } from '#/domain/content/posts/useTermsAndConditions';

/**
 * Used twice, to fetch the sections and to tell the screen their type, so the two can't drift
 * apart.
 */
const SLUG = 'promotions';

export function KivBonusTnC() {
  const t = useTranslation();
  // Until the sections are there the list is empty, and a press then opens the screen with no
  // sections.
  const { data: sections = [] } = useTermsAndConditions(SLUG);
  const open = () =>
    NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
      sections,
      tncType: SLUG,
      navAnimation: NavigationAnimation.FromBottom,
    });
  return (
    <Text type="Label2LightGrey700" textAlign="center">
      {t('discover.termsStatement.prefix.rewards')}
      <TextLink text={t('discover.termsStatement.cta')} type="Label2LightBlue" withUnderline onPress={open} />
      {t('discover.termsStatement.postfix')}
    </Text>
  );
}
