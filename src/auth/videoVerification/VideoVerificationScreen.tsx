import './texts';
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SMS_OTP_LENGTH } from '#/auth/authenticator/constants';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';
import { VerificationCall, type VerificationCallProps } from './videoCallViews';

type Props = VerificationCallProps & {
  onSubmitCode: (code: string) => Promise<unknown>;
  /** What was wrong with the last code. It gives way when the customer types. */
  errorMessage?: string;
};

/** The call, with the field for the code that the agent reads out at its end. */
export function VideoVerificationScreen({ subject, onLeave, onSubmitCode, errorMessage }: Props) {
  const t = useTranslation();
  const insets = useSafeAreaInsets();
  const screen = useRef<ComponentRef<typeof View>>(null);
  const keyboardOverlap = useKeyboardOverlap(screen);
  const entry = useCodeEntry(onSubmitCode);

  return (
    <View ref={screen} style={styles.screen}>
      <TopNavBar
        centerComponent={t('iam.videoVerification.title')}
        leftComponent={{ icon: 'close', isDisabled: entry.isDisabled, onPress: onLeave }}
      />
      <View style={styles.call}>
        <VerificationCall subject={subject} onLeave={() => entry.isDisabled || onLeave()} />
      </View>
      <View style={[styles.codePanel, { paddingBottom: Math.max(keyboardOverlap, insets.bottom, Spacings.L) }]}>
        <Text type="H4MediumBlack" textAlign="center" px="L">
          {t('iam.videoVerification.codePrompt')}
        </Text>
        <CodeInput
          {...entry}
          autoFocus={errorMessage !== undefined}
          isLabelHidden
          label={t('iam.videoVerification.codeLabel')}
          length={SMS_OTP_LENGTH}
          errorMessage={entry.value ? undefined : errorMessage}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  call: {
    flex: 1,
    marginHorizontal: Spacings.M,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.xxl,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
  },
  codePanel: { gap: Spacings.S, paddingTop: Spacings.ML },
});
