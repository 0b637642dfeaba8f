import '#/auth/factorPages/texts';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PASSCODE_LENGTH } from '#/auth/authenticator/constants';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { PasscodeInput } from '#/designKit/numericInput/PasscodeInput';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { provePasscode } from './provePasscode';

type Props = {
  isVisible: boolean;
  /** What the passcode is asked for. */
  description: string;
  onProved: () => void;
  onCancel: () => void;
};

/** Asks a logged-in customer for their passcode, before something that an open phone alone must not do. */
export function PasscodeCheckModal({ isVisible, ...page }: Props) {
  const t = useTranslation();
  return (
    <AnimatedBottomUpModal
      isVisible={isVisible}
      isUninterrupted
      aria-label={t('iam.passcodeCheck.title')}
      onBackButtonPress={page.onCancel}
    >
      <PasscodePage {...page} />
    </AnimatedBottomUpModal>
  );
}

function PasscodePage({ description, onProved, onCancel }: Omit<Props, 'isVisible'>) {
  const t = useTranslation();
  const [triesLeft, setTriesLeft] = useState<number>();
  const entry = useCodeEntry(async (passcode) => {
    const proof = await provePasscode(passcode);
    if (proof.isRight) onProved();
    else setTriesLeft(proof.triesLeft);
  });
  const problem = triesLeft
    ? t('iam.passcodeCheck.wrong', { count: triesLeft })
    : triesLeft === 0 && t('iam.passcodeCheck.locked');

  return (
    <View style={styles.page}>
      <TopNavBar rightComponent={{ icon: 'close', isDisabled: entry.isDisabled, onPress: onCancel }} />
      <UserInputTemplate title={t('iam.passcodeCheck.title')} description={description}>
        <PasscodeInput
          {...entry}
          label={t('iam.authenticators.ADoS.title')}
          length={PASSCODE_LENGTH}
          errorMessage={(!entry.value && problem) || undefined}
        />
      </UserInputTemplate>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
