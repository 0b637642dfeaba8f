import '../details/texts';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import type { PaymentData } from '#/store/payments/PaymentData';
import { paymentDataSelector } from '#/store/payments/paymentsSlice';
import { getPayeeBankLabel } from '../details/describePayee';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { isKivPayee } from '../rail/railGates';
import { getAmountToSend, getLaisee, goesByRtgs } from '../submission/paymentOrder';
import { getPaymentKeyValues } from './paymentRows';

type Props = Pick<PaymentStepProps, 'banks'> & {
  isVisible: boolean;
  isLoading: boolean;
  onConfirm: () => void;
  onClose: () => void;
};

function getKind(data: PaymentData) {
  if (getLaisee(data)) return 'laisee';
  if (isKivPayee(data)) return 'kiv';
  return goesByRtgs(data) ? 'rtgs' : 'fps';
}

export function PaymentConfirmMenuModal({ banks, onConfirm, ...sheet }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const data = useTypedSelector(paymentDataSelector);
  const [isRiskAccepted, setIsRiskAccepted] = useState(false);
  if (isRiskAccepted && !sheet.isVisible) setIsRiskAccepted(false);

  return (
    <CustomMenuModal
      {...sheet}
      title={t('payment.confirmMenu.title')}
      primaryBtn={{
        label: t(data.dateToTransfer ? 'payment.confirmMenu.schedule' : 'payment.confirmMenu.send'),
        isLoading: sheet.isLoading,
        isDisabled: data.isSuspicious && !isRiskAccepted,
        onPress: onConfirm,
      }}
    >
      <View style={styles.headline}>
        <Amount fontSize="l" amount={getAmountToSend(data)} currencyLabel={data.currency} />
        <Pill
          type={PillType.SUPPORTING}
          text={t(`payment.confirmMenu.kind.${getKind(data)}`)}
          containerStyle={styles.pill}
        />
      </View>
      {data.isSuspicious && (
        <View style={styles.warning}>
          <InsightsBox isVisible type="red" title={t('payment.suspicious.title')}>
            <Checkbox
              checked={isRiskAccepted}
              onChange={setIsRiskAccepted}
              text={t('payment.confirmMenu.acceptRisk')}
            />
          </InsightsBox>
        </View>
      )}
      <KeyValueItems keyValues={getPaymentKeyValues(t, data, getPayeeBankLabel(t, locale, banks, data))} />
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  headline: { alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.M },
  pill: { alignSelf: 'center' },
  warning: { paddingHorizontal: Spacings.L, marginBottom: Spacings.M },
});
