/*
 * Draws a payment code for a sample phone number and amount, with switches for the logo and for
 * whether the code is ready. The switches change the drawing only; the payload stays the same.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QRCode } from '#/components/qrCode/QRCode';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { Text } from '#/designKit/text/Text';
import { buildReceivingCode } from '#/screens/payments/codes/format/buildReceivingCode';
import { FeatureToggleItem } from '../menu/FeatureToggleItem';

/**
 * Built once at module load. The same string goes into the code and is printed below it, so a scan
 * can be compared with the text.
 */
const PAYLOAD = buildReceivingCode({ phoneNumber: { countryCode: '+852', number: '61234567' } }, 88.5);

export function QRCodePlaygroundScreen() {
  const [showsLogo, setShowsLogo] = useState(true);
  const [isReady, setIsReady] = useState(true);

  return (
    <SettingsPage title="QR Code Playground">
      <View style={styles.code}>
        <QRCode value={PAYLOAD} showLogo={showsLogo} showQRCode={isReady} />
      </View>
      <FeatureToggleItem label="Logo" value={showsLogo} onToggle={setShowsLogo} />
      <FeatureToggleItem label="Code is ready" value={isReady} onToggle={setIsReady} />
      <Text type="Label2LightGrey700">{PAYLOAD}</Text>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  code: { flexDirection: 'row', justifyContent: 'center', marginVertical: 20 },
});
