/*
 * Shows a small button and the drawer it opens, which explains credit usage and ends with the link
 * to the credit transfer terms. Both parts share one visibility state, so a parent has nothing to
 * control.
 */
import './texts';
import { View } from 'react-native';
import { InformationDrawer } from '#/components/informationDrawer/InformationDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { CreditTransferTncLink } from './CreditTransferTncLink';

/** With the button that opens it. */
export function CreditUsageModal() {
  const t = useTranslation();
  const modal = useIsVisible();
  // Used for the button and the drawer alike, so the two cannot differ.
  const title = t('payment.rules.creditUsage.title');
  return (
    <View>
      <Button type="tertiary" size="SM" label={title} onPress={modal.show} />
      <InformationDrawer modal={modal} title={title}>
        <Text type="BodyLightBlack" mb="M">
          {t('payment.rules.creditUsage.description')}
        </Text>
        <CreditTransferTncLink />
      </InformationDrawer>
    </View>
  );
}
