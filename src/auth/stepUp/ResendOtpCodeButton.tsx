import '#/auth/factorPages/texts';
import './texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

const TICK = 250;

type Props = {
  /** Answers with the seconds to wait before the next code. */
  onPress: () => Promise<number | undefined>;
  initialCountDownInSeconds?: number;
  isDisabled?: boolean;
  isLoading?: boolean;
};

/** Measured by the clock, since timers sleep while the customer is in another app reading the code. */
function useCountDown(initialSeconds = 0) {
  const [run, setRun] = useState({ seconds: 0 });
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [lastInitial, setLastInitial] = useState(0);

  function start(seconds: number) {
    setRun({ seconds });
    setSecondsLeft(Math.floor(seconds));
  }

  if (initialSeconds !== lastInitial) {
    setLastInitial(initialSeconds);
    if (initialSeconds > 0) start(initialSeconds);
  }

  useEffect(() => {
    if (run.seconds === 0) return;
    const endsAt = Date.now() + run.seconds * 1000;
    const timer = setInterval(() => {
      const left = Math.max(0, Math.floor((endsAt - Date.now()) / 1000));
      setSecondsLeft(left);
      if (left === 0) clearInterval(timer);
    }, TICK);
    return () => clearInterval(timer);
  }, [run]);

  return { secondsLeft, start };
}

export function ResendOtpCodeButton({ onPress, initialCountDownInSeconds, isDisabled, isLoading }: Props) {
  const t = useTranslation();
  const { secondsLeft, start } = useCountDown(initialCountDownInSeconds);

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <RectangleLoadingSkeleton width={84} height={12} />
      </View>
    );
  }

  const label = t('iam.common.otp.resendButton.label');
  const time = `${secondsLeft}${t('iam.common.otp.resendButton.seconds')}`;
  const isWaiting = secondsLeft > 0;

  return (
    <Button
      type="tertiary"
      label={isWaiting ? t('iam.common.otp.resendButton.waiting', { label, time }) : label}
      enableAndroidLabelWrapFix
      isDisabled={isDisabled || isWaiting}
      onPress={async () => start((await onPress()) ?? 0)}
    />
  );
}

const styles = StyleSheet.create({ loading: { alignItems: 'center', paddingVertical: Spacings.ML } });
