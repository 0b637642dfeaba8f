import '../details/texts';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Spacings } from '#/designKit/theme/Spacings';
import { MenuModalLaiseeImage } from '#/screens/payments/laisee/choose/MenuModalLaiseeImage';
import type { PaymentData } from '#/store/payments/PaymentData';
import { getPayeeBankLabel } from '../details/describePayee';
import { BorrowingNote } from '../fees/BorrowingNote';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { StepNote } from '../flow/StepNote';
import { isKivPayee } from '../rail/railGates';
import { getAmountToSend, getCoverKey, getLaisee, goesByRtgs } from '../submission/paymentOrder';
import { ConfirmationHeadline } from './ConfirmationHeadline';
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
  const laisee = getLaisee(data);
  const [isRiskAccepted, setIsRiskAccepted] = useState(false);
  if (isRiskAccepted && !sheet.isVisible) setIsRiskAccepted(false);

  return (
    <CustomMenuModal
      {...sheet}
      topElement={laisee && <MenuModalLaiseeImage imageKey={getCoverKey(laisee)} />}
      title={t('payment.confirmMenu.title')}
      isFooterBlurred={false}
      footerComponent={<BorrowingNote data={data} />}
      primaryBtn={{
        label: t(data.dateToTransfer ? 'payment.confirmMenu.schedule' : 'payment.confirmMenu.send'),
        isLoading: sheet.isLoading,
        isDisabled: data.isSuspicious && !isRiskAccepted,
        onPress: onConfirm,
      }}
    >
      <ConfirmationHeadline
        amount={getAmountToSend(data)}
        currency={data.currency}
        kind={t(`payment.confirmMenu.kind.${getKind(data)}`)}
      />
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
  checkbox: { marginTop: Spacings.S },
  warning: { paddingHorizontal: Spacings.L, marginBottom: Spacings.M },
});
