import './texts';
import { StyleSheet, View } from 'react-native';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { ListItem } from '#/designKit/listItem/ListItem';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCheckBillPaymentAcknowledgement } from './useCheckBillPaymentAcknowledgement';

const POINTS = [
  ['timing', 'timer'],
  ['limit', 'security'],
  ['number', 'statement'],
] as const;

/** Comes by itself, on the first visit only. */
export function BillPaymentInformationDrawer() {
  const t = useTranslation();
  const { checkAndSetBillPaymentAcknowledgementFlag, isBillPaymentAcknowledged } = useCheckBillPaymentAcknowledgement();
  const { isVisible, hide } = useIsVisible(true);

  useEffectOnce(() => void checkAndSetBillPaymentAcknowledgementFlag());

  return (
    <ScrollViewDrawer
      title={t('payment.billPayment.information.title')}
      isVisible={isVisible && !isBillPaymentAcknowledged}
      onDismiss={hide}
    >
      <Illustration imageType="noRule" imageSize="MODULE" style={styles.picture} />
      {POINTS.map(([point, icon]) => (
        <ListItem
          key={point}
          leftIcon={icon}
          title={t(`payment.billPayment.information.${point}.title`)}
          description={t(`payment.billPayment.information.${point}.description`)}
        />
      ))}
      <View style={styles.button}>
        <Button label={t('common.cta.gotIt')} onPress={hide} />
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' }, button: { padding: Spacings.L } });
