import '../texts';
import { View } from 'react-native';
import { Journey, Squad } from '#/core/log/Logger';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';

/** Why the airline refuses a membership. Editors write a text for each of its codes. */
export function ErrorContainer({ errorCode }: { errorCode: string }) {
  const t = useTranslation();
  const title = useDynamicTranslation()(`cards.zephyr.err.${errorCode}`, {
    fallback: t('cards.zephyr.err.fallbackDefaultError'),
    squad: Squad.CARDS,
    journey: Journey.ZEPHYR_ACCOUNT_ADD_EDIT,
    logNamespace: 'ZephyrInputError',
  });
  useAnnouncement(title);
  return (
    <View role="alert">
      <Text type="Label1BoldBlack">{title}</Text>
      <Text type="Label2LightBlack">{t('cards.zephyr.err.container.description')}</Text>
    </View>
  );
}
