/*
 * Shows the virtual asset disclaimer as a grey paragraph; ConfirmationSheet places it between the
 * order's rows and the checkbox.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';

export function VADisclaimer() {
  const t = useTranslation();
  return (
    <Text type="Label2LightGrey700" mx="L" mt="M">
      {t('investments.va.disclaimer.description')}
    </Text>
  );
}
