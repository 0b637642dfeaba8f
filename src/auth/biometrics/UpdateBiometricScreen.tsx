import '../authenticator/texts';
import './texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BiometricType } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { loadBioLoginMethod } from '#/auth/login/biometrics';
import { PasscodeCheckModal } from '#/auth/passcode/PasscodeCheckModal';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { turnOffBiometricLogin, turnOnBiometricLogin } from './biometricActions';
import { SecuritySettingsPIC } from './SecuritySettingsPIC';

export function UpdateBiometricScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isOn = useTypedSelector((state) => Boolean(state.auth.bioLoginMethod));
  // Null on a phone without biometrics, undefined until the phone has said.
  const [device, setDevice] = useState<BiometricType | null>();
  const [isChanging, setIsChanging] = useState(false);
  const [isAskingPasscode, setIsAskingPasscode] = useState(false);

  function ask() {
    void dispatch(loadBioLoginMethod());
    void DaonService.getPrimaryBiometricDevice().then(setDevice);
  }
  useEffectOnce(ask);
  // The page sends the customer to the phone's settings. The system's own prompt, too, takes the app from the front.
  useActiveAppStateEffect(() => isChanging || ask());

  function change(step: ReturnType<typeof turnOnBiometricLogin>) {
    setIsChanging(true);
    void dispatch(step).finally(() => setIsChanging(false));
  }

  function turnOn() {
    setIsAskingPasscode(false);
    change(turnOnBiometricLogin(t));
  }

  const name = DaonService.getBiometricDeviceName(t, device) ?? t('iam.biometric.type.generic');

  return (
    <View style={styles.screen}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('settings.securitySettings.updateBiometric.title')}
      />
      <ScrollView>
        <Illustration imageType="biometrics" imageSize="FULL_PAGE" style={styles.picture} />
        <ToggleItem
          title={t('settings.securitySettings.updateBiometric.toggle', { name })}
          subtitle={t(`settings.securitySettings.updateBiometric.${device === null ? 'unavailable' : 'hint'}`)}
          titleFontStyle="H4MediumBlack"
          value={isOn}
          disabled={isChanging || (!device && !isOn)}
          onToggle={() => (isOn ? change(turnOffBiometricLogin(t)) : setIsAskingPasscode(true))}
          containerStyle={styles.card}
        />
        <SecuritySettingsPIC />
      </ScrollView>
      <PasscodeCheckModal
        isVisible={isAskingPasscode}
        description={t('settings.securitySettings.updateBiometric.passcode')}
        onProved={turnOn}
        onCancel={() => setIsAskingPasscode(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  picture: { alignSelf: 'center', marginVertical: Spacings.M },
  card: {
    marginHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
