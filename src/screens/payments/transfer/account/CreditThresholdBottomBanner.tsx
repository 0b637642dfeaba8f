/*
 * Shows a card on the month's fee-free credit transfers. The wording comes from the shared fee
 * notice, and the notice's second button also tells which state the card is in. A locked allowance
 * gets the threshold image and that button, an unlocked one the info icon and, while some of it is
 * left, a pill.
 */
import '../fees/texts';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getCreditUsageStatus } from '#/domain/payments/transfers/creditUsageStatus';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import { useCreditFeeNotice } from '../fees/useCreditFeeNotice';
import { ThresholdInfoImage } from './ThresholdInfoImage';

const ICON_SIZE = 16;

/** The month's fee-free allowance, or how to unlock one. */
export function CreditThresholdBottomBanner() {
  const t = useTranslation();
  const data = useTypedSelector(paymentDataSelector);
  const { title, description, secondaryBtn: learnMore } = useCreditFeeNotice(data);
  // No separate field says that the allowance is locked: the presence of the notice's second
  // button does. A second button added to the notice for another purpose would turn this card to
  // its locked look.
  const isLocked = learnMore !== undefined;
  // With 200 left the pill shows; with exactly 0 it goes, though the card keeps its unlocked look.
  // When the allowance is locked, the remaining limit isn't worked out at all.
  const hasAllowance = !isLocked && getCreditUsageStatus(data.fpsUsageAndStatus).remainingFreeLimit > 0;

  return (
    <Card disableShadow px="M" py="M">
      <View style={styles.line}>
        {isLocked ? <ThresholdInfoImage /> : <Icon name="moreInfo" size={ICON_SIZE} />}
        <View style={styles.text}>
          <Text type="Label1MediumBlack">{title}</Text>
        </View>
        {hasAllowance && (
          <Pill text={t('payment.creditThreshold.pill')} fontType="Label2MediumWhite" containerStyle={styles.pill} />
        )}
      </View>
      <View style={[styles.line, styles.below]}>
        <View style={styles.text}>
          <Text type="Label2LightGrey700">{description}</Text>
        </View>
        {learnMore && <Button type="secondary" size="SM" {...learnMore} />}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  below: { marginTop: Spacings.XS },
  text: { flex: 1 },
  pill: { alignSelf: 'center', backgroundColor: ColorsHex.CASHBACK },
});
