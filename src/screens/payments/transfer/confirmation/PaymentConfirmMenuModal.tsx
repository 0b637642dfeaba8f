import '../details/texts';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import type { PaymentData } from '#/store/payments/PaymentData';
import { getPayeeBankLabel } from '../details/describePayee';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { StepNote } from '../flow/StepNote';
import { isKivPayee } from '../rail/railGates';
import { getAmountToSend, getLaisee, goesByRtgs } from '../submission/paymentOrder';
import { getPaymentKeyValues } from './paymentRows';

type Props = Pick<PaymentStepProps, 'banks'> & {
  data: PaymentData;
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

export function PaymentConfirmMenuModal({ data, banks, onConfirm, ...sheet }: Props) {
  const t = useTranslation();
  const locale = useLocale();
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
          <StepNote isVisible type="red" title={t('payment.suspicious.title')}>
            <Checkbox
              checked={isRiskAccepted}
              onChange={setIsRiskAccepted}
              containerStyle={styles.checkbox}
              text={t('payment.confirmMenu.acceptRisk')}
            />
          </StepNote>
        </View>
      )}
      <KeyValueItems keyValues={getPaymentKeyValues(t, data, getPayeeBankLabel(t, locale, banks, data))} />
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  headline: { alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.M },
  checkbox: { marginTop: Spacings.S },
  pill: { alignSelf: 'center' },
  warning: { paddingHorizontal: Spacings.L, marginBottom: Spacings.M },
});
