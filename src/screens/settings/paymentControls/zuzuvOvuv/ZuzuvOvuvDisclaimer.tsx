/*
 * Shows a short notice with a button that unfolds the terms below it and, when consent is asked
 * for, a checkbox to agree. Whether the terms are unfolded and whether they are agreed to both
 * live in the store, not in the component, so they survive its unmounting. The checkbox does not
 * wait for the terms to be unfolded.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  selectPaymentFeatureLock,
  setIsZuzuvOvuvLegalConfirmed,
  setIsZuzuvOvuvLegalViewed,
} from '../flow/paymentFeatureLockSlice';
import '../texts';

/** The terms unfold in place, so that the confirmation stays open. */
export function ZuzuvOvuvDisclaimer({ asksForConsent }: { asksForConsent: boolean }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // ZuzuvOvuvLockFundsScreen reads the same confirmed flag from this slice to decide whether its
  // order may be sent, so ticking the box here is what enables the confirm button there.
  const { isZuzuvOvuvLegalViewed, isZuzuvOvuvLegalConfirmed } = useTypedSelector(selectPaymentFeatureLock);

  return (
    <View style={styles.disclaimer}>
      <View style={styles.row}>
        <View style={styles.text}>
          <Text type="Label2LightGrey700">{t('settings.paymentFeature.zuzuvOvuv.disclaimer')}</Text>
        </View>
        {!isZuzuvOvuvLegalViewed && (
          <Button
            type="tertiary"
            size="SM"
            label={t('settings.paymentFeature.zuzuvOvuv.terms.link')}
            onPress={() => dispatch(setIsZuzuvOvuvLegalViewed(true))}
          />
        )}
      </View>
      {isZuzuvOvuvLegalViewed && <Text type="Label2LightBlack">{t('settings.paymentFeature.zuzuvOvuv.terms')}</Text>}
      {asksForConsent && (
        <Checkbox
          text={t('settings.paymentFeature.zuzuvOvuv.terms.agree')}
          checked={isZuzuvOvuvLegalConfirmed}
          onChange={(isConfirmed) => dispatch(setIsZuzuvOvuvLegalConfirmed(isConfirmed))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disclaimer: { gap: Spacings.S, paddingTop: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
