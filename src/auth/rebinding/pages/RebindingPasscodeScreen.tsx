import '#/auth/login/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { PASSCODE_LENGTH } from '#/auth/authenticator/constants';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { ForgotPasswordPopupAlert, useForgotPasswordPopupAlert } from '#/auth/login/ForgotPasswordPopupAlert';
import { checkingPasscode, usePasscodeErrorMessage } from '#/auth/login/wrongPasscode';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PasscodeInput } from '#/designKit/numericInput/PasscodeInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { chooseDeviceRebindingWithPasscode, fetchFirstFactorAuthenticators } from '../actions/firstFactor';

export function RebindingPasscodeScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const lockedPopup = useForgotPasswordPopupAlert();
  const errorMessage = usePasscodeErrorMessage();
  const entry = useCodeEntry((passcode) => dispatch(checkingPasscode(chooseDeviceRebindingWithPasscode(passcode))));

  function forgotPasscode() {
    lockedPopup.dismiss();
    void dispatch(fetchFirstFactorAuthenticators());
  }

  return (
    <UserInputTemplate
      title={t('login.passcode.prompt')}
      description={t('iam.deviceRebinding.passcode.description')}
      tertiaryBtn={{ label: t('login.cta.forgotPasscode'), onPress: forgotPasscode }}
    >
      <View style={styles.field}>
        <PasscodeInput
          {...entry}
          label={t('login.passcode.label')}
          length={PASSCODE_LENGTH}
          errorMessage={entry.value ? undefined : errorMessage}
        />
      </View>
      <ForgotPasswordPopupAlert
        isVisible={lockedPopup.isVisible}
        description={t('iam.deviceRebinding.passcode.locked')}
        onForgotPasswordPress={forgotPasscode}
        onCancel={lockedPopup.dismiss}
      />
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ field: { marginTop: Spacings.M } });
