import '../texts';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { ResendVerificationCode } from '#/auth/factorPages/ResendVerificationCode';
import { SmsCodeScreen } from '#/auth/factorPages/SmsCodeScreen';
import { isSmsStepOpenSelector, resendWaitSelector } from '#/auth/rebinding/selectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { resendSmsOtp, submitSmsOtp } from '../actions/secondFactor';

export function RebindingSmsCodeScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const field = useRef<TextInputInstance>(null);
  const notice = useTypedSelector((state) => state.rebinding.otpTooltipMessageKey);
  const isSmsStepOpen = useTypedSelector(isSmsStepOpenSelector);
  const sentAt = useTypedSelector((state) => state.app.otpSentAt);
  const wait = useTypedSelector(resendWaitSelector);

  return (
    <SmsCodeScreen
      ref={field}
      onSubmit={(code) => dispatch(submitSmsOtp(code))}
      description={isSmsStepOpen ? undefined : t('iam.deviceRebinding.otpScreen.notSent')}
      errorMessage={notice ? t(notice) : undefined}
      isDisabled={!isSmsStepOpen}
      resend={
        <ResendVerificationCode
          codeField={field}
          sentAt={sentAt}
          wait={wait}
          onResend={() => dispatch(resendSmsOtp())}
        />
      }
    />
  );
}
