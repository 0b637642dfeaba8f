/*
 * Renders a line of consent whose last words are a link, and keeps the open state of the drawer
 * that the link opens. The same title names the link and the drawer, so the two cannot differ.
 */
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { TaxDeclarationDrawer } from './TaxDeclarationDrawer';
import './texts';

/** Says what going on confirms, with a link to the whole declaration. */
export function TaxDeclarationFooter({ isDisabled }: { isDisabled?: boolean }) {
  const t = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const title = t('onboarding.tax.declaration.title');
  // Shared by the drawer's dismissal and its button, so both merely close it and neither records a
  // consent.
  const close = () => setIsVisible(false);

  return (
    <>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('onboarding.tax.declaration.footer')}
        <TextLink text={title} onPress={() => setIsVisible(true)} isDisabled={isDisabled} />
      </Text>
      <TaxDeclarationDrawer
        isVisible={isVisible}
        onDismiss={close}
        title={title}
        markdownContent={t('onboarding.tax.declaration.content')}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: close }}
      />
    </>
  );
}
