import './texts';
import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, type TextInputInstance, View } from 'react-native';
import { PASSCODE_LENGTH } from '#/auth/authenticator/constants';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { KEEPS_FOCUS } from '#/designKit/inputFrame/FocusArea';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { PasscodeInput } from '#/designKit/numericInput/PasscodeInput';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import { afterPaint } from '#/platform/frame/afterPaint';
import { BrandBackground } from './BrandBackground';
import { DevLoginButton } from './devLogin/DevLoginButton';
import { ForgotPasswordPopupAlert, useForgotPasswordPopupAlert } from './ForgotPasswordPopupAlert';
import { LanguageButton } from './LanguageButton';
import { loginWithPasscode } from './loginCustomer';
import { leaveOpenedLogin, openLogin } from './openedLogin';
import { useGreeting } from './useGreeting';
import { useLoginMethodCheck } from './useLoginMethodCheck';
import { usePasscodeErrorMessage } from './wrongPasscode';

export function LoginScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const greeting = useGreeting();
  const biometric = useLoginMethodCheck();
  const lockedPopup = useForgotPasswordPopupAlert();
  const errorMessage = usePasscodeErrorMessage();
  const isBusy = useTypedSelector((state) => state.auth.isLoadingApi);
  const cameFromLanding = useNavigationState((stack) => stack.index > 0);
  const field = useRef<TextInputInstance>(null);
  const entry = useCodeEntry((passcode) => dispatch(loginWithPasscode(passcode)));

  // A login that has begun by now is not left by this: it has taken what was opened.
  const isTyping = isFocused && entry.value !== '';
  useEffect(() => {
    if (!isTyping) return;
    dispatch(openLogin());
    return leaveOpenedLogin;
  }, [isTyping, dispatch]);

  useEffect(() => void afterPaint().then(() => preloadScreens(SwitchRoutes.LoggedInStack)), []);
  useBackHandler({ isDisabled: !isBusy });

  function forgotPasscode() {
    lockedPopup.dismiss();
    NavigationService.navigateWithParams(Routes.ForgotPasscode);
  }

  return (
    <BrandBackground>
      {/* Whoever changes the language goes on typing. */}
      <View {...KEEPS_FOCUS} style={styles.bar}>
        <LanguageButton />
        {cameFromLanding && (
          <IconButton
            icon="chevronBack"
            color={Colors.Primary.white}
            disabled={isBusy}
            onPress={NavigationService.goBack}
          />
        )}
      </View>

      <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={styles.content} testID="LoginScreen">
        {/* A tap anywhere near the dots brings the keyboard back. */}
        <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()} style={styles.prompt}>
          <View style={styles.spaceAbove} />
          <View style={styles.mark}>
            <KivLogo aria-hidden style={styles.logo} />
          </View>
          <Text type="H2BoldWhite" role="heading" textAlign="center" numberOfLines={2} mt="L" px="L">
            {greeting}
          </Text>
          <Text type="BodyLightWhite" translucent mt="XS" mb="M">
            {t('login.passcode.prompt')}
          </Text>
          <PasscodeInput
            {...entry}
            ref={field}
            theme="dark"
            label={t('login.passcode.label')}
            length={PASSCODE_LENGTH}
            isDisabled={entry.isDisabled || isBusy || !isFocused}
            errorMessage={entry.value ? undefined : errorMessage}
          />
          <View style={styles.spaceBelow}>
            {isBusy && <LoadingWheel size={Spacings.XL} color={Colors.Supporting.highlight} />}
          </View>
        </Pressable>

        <View style={styles.actions}>
          {biometric && (
            <Button
              type="secondary"
              theme="dark"
              label={biometric.label}
              rightIcon={biometric.icon}
              isDisabled={isBusy}
              onPress={biometric.start}
            />
          )}
          <Button
            type="tertiary"
            theme="dark"
            label={t('login.cta.forgotPasscode')}
            isDisabled={isBusy}
            onPress={forgotPasscode}
          />
          <DevLoginButton />
        </View>
      </ScrollView>

      <ForgotPasswordPopupAlert
        isVisible={lockedPopup.isVisible}
        onForgotPasswordPress={forgotPasscode}
        onCancel={lockedPopup.dismiss}
      />
    </BrandBackground>
  );
}

const MARK_SIDE = 72;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: NAV_BAR_HEIGHT,
    paddingHorizontal: Spacings.L,
  },
  content: { flexGrow: 1 },
  prompt: { flexGrow: 1, alignItems: 'center' },
  spaceAbove: { flex: 1 },
  spaceBelow: { flex: 3, minHeight: Spacings.XL },
  mark: {
    width: MARK_SIDE,
    height: MARK_SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: colorOfOpacity(Colors.Primary.white, 0.12),
  },
  logo: { width: 44, height: 24 },
  actions: { gap: Spacings.XS, paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
});
