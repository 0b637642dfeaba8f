import './texts';
import { type RefObject, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Countdown } from './Countdown';

type Props = {
  sentAt: Date | null;
  /** Milliseconds from `sentAt` until the next code may be asked for. */
  wait: number;
  onResend: () => Promise<unknown>;
  /** Takes the new code, so it has the focus after the press. */
  codeField: RefObject<TextInputInstance | null>;
};

export function ResendVerificationCode(props: Props) {
  return <ResendControl key={props.sentAt?.getTime()} {...props} />;
}

function ResendControl({ sentAt, wait, onResend, codeField }: Props) {
  const t = useTranslation();
  const [timeLeft, setTimeLeft] = useState(() =>
    sentAt ? Math.round((sentAt.getTime() + wait - Date.now()) / 1000) * 1000 : 0,
  );
  const [isSending, setIsSending] = useState(false);

  if (timeLeft > 0) {
    return (
      <View style={styles.waiting}>
        <Text type="Label1LightGrey700">{t('iam.common.otp.resendIn')}</Text>
        <Countdown time={timeLeft} textType="Label1MediumBlack" onNoTimeLeft={() => setTimeLeft(0)} />
      </View>
    );
  }

  function resend() {
    codeField.current?.focus();
    setIsSending(true);
    void onResend().finally(() => setIsSending(false));
  }

  return (
    <Button type="tertiary" label={t('iam.common.otp.resendButton.label')} isLoading={isSending} onPress={resend} />
  );
}

const styles = StyleSheet.create({
  waiting: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, paddingVertical: Spacings.M },
});
