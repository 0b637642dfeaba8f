import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PASSCODE_LENGTH } from '#/auth/authenticator/constants';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InputMessage, MessageTypes } from '#/designKit/codeSetupTemplate/InputMessage';
import { Colors } from '#/designKit/colors/Colors';
import { PasscodeInput } from '#/designKit/numericInput/PasscodeInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { hasConsecutiveDigits, hasRepeatedDigits } from './passcodeRules';
import { useCodeEntry } from './useCodeEntry';

const RULES = [
  { key: 'iam.newPasscode.rule.consecutive', isBrokenBy: hasConsecutiveDigits },
  { key: 'iam.newPasscode.rule.repeated', isBrokenBy: hasRepeatedDigits },
] as const;

/** Asks for a new passcode, then for the same again. After a mismatch or a failed `onSubmit` it starts over. */
export function NewPasscodeScreen({ onSubmit }: { onSubmit: (passcode: string) => Promise<unknown> }) {
  const t = useTranslation();
  const [chosen, setChosen] = useState<string>();
  const [problem, setProblem] = useState<TextKey>();
  const [refused, setRefused] = useState('');

  const entry = useCodeEntry(async (passcode) => {
    if (chosen === undefined) {
      const isTooSimple = RULES.some((rule) => rule.isBrokenBy(passcode));
      setProblem(isTooSimple ? 'iam.newPasscode.error.tooSimple' : undefined);
      setRefused(isTooSimple ? passcode : '');
      setChosen(isTooSimple ? undefined : passcode);
    } else if (passcode === chosen) {
      await onSubmit(passcode).finally(() => setChosen(undefined));
    } else {
      setProblem('iam.newPasscode.error.mismatch');
      setChosen(undefined);
    }
  });

  const stage = chosen === undefined ? 'choose' : 'confirm';
  // The field is empty again after a refusal, and the marks still say which rule was broken.
  const judged = entry.value || refused;

  function judge(isBroken: boolean) {
    if (!judged) return undefined;
    return isBroken ? MessageTypes.error : MessageTypes.success;
  }

  return (
    <UserInputTemplate
      title={t(`iam.newPasscode.${stage}.title`)}
      description={t(`iam.newPasscode.${stage}.description`)}
    >
      <View style={styles.body}>
        <PasscodeInput
          {...entry}
          label={t(`iam.newPasscode.${stage}.label`)}
          length={PASSCODE_LENGTH}
          errorMessage={problem && !entry.value ? t(problem) : undefined}
        />
        {stage === 'choose' && (
          <View style={styles.rules}>
            {RULES.map(({ key, isBrokenBy }) => (
              <InputMessage key={key} message={t(key)} type={judge(isBrokenBy(judged))} />
            ))}
          </View>
        )}
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.S, marginTop: Spacings.M },
  rules: {
    marginHorizontal: Spacings.L,
    padding: Spacings.M,
    paddingBottom: Spacings.S,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
});
