import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SMS_OTP_LENGTH } from '#/auth/authenticator/constants';
import { useTranslation } from '#/core/texts/useTranslation';
import type { InputRef } from '#/designKit/inputFrame/useInputFocus';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useCodeEntry } from './useCodeEntry';

type Props = {
  onSubmit: (code: string) => Promise<unknown>;
  /** In place of the words that a code has been sent. */
  description?: string;
  /** What was wrong with the last code or request. It gives way when the customer types. */
  errorMessage?: string;
  isDisabled?: boolean;
  /** The control that sends another code. */
  resend: ReactNode;
  /** The way on for whoever doesn't get the code. */
  otherMethod?: UserInputTemplateProps['tertiaryBtn'];
  /** The field. */
  ref?: InputRef;
};

export function SmsCodeScreen({ onSubmit, description, errorMessage, isDisabled, resend, otherMethod, ref }: Props) {
  const t = useTranslation();
  const entry = useCodeEntry(onSubmit);

  return (
    <UserInputTemplate
      title={t('iam.common.otp.title')}
      description={description ?? t('iam.common.otp.description')}
      keyboardShouldPersistTaps="handled"
      tertiaryBtn={otherMethod}
    >
      <View style={styles.body}>
        <CodeInput
          {...entry}
          ref={ref}
          isLabelHidden
          label={t('iam.common.otp.label')}
          length={SMS_OTP_LENGTH}
          isDisabled={isDisabled || entry.isDisabled}
          errorMessage={entry.value ? undefined : errorMessage}
        />
        {resend}
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: Spacings.S, marginTop: Spacings.M } });
