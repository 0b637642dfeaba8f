import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import type { PaymentStepProps } from '../transfer/flow/PaymentStepProps';
import { QRCodeView } from './own/QRCodeView';
import { QRScanner } from './QRScanner';
import { QrActions } from './QrActions';
import { useReadCode } from './useReadCode';

export function SetQRCode({ payees, fpsStatusColor, defaultAction = QrActions.SCAN, paymentObject }: PaymentStepProps) {
  const t = useTranslation();
  const { isFromQRCode: hasComeBack } = useTypedSelector(paymentDataSelector);
  const [action, setAction] = useState(hasComeBack ? QrActions.SCAN : defaultAction);
  const { modals, ...reader } = useReadCode({ payees, fpsStatusColor, isAppToApp: false });

  useEffectOnce(() => {
    if (paymentObject && !hasComeBack) void reader.readCode(() => paymentObject);
  });

  const options = Object.values(QrActions).map((key) => ({
    ...commonTabOptionConfig,
    key,
    label: t(`payment.qrCode.tab.${key}`),
  }));

  return (
    <View style={styles.step}>
      <TapToggle options={options} selectedKey={action} onPressTap={setAction} style={styles.tabs} />
      {action === QrActions.SCAN ? <QRScanner {...reader} /> : <QRCodeView />}
      {modals}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  tabs: { marginHorizontal: Spacings.L, marginBottom: Spacings.SM },
});
