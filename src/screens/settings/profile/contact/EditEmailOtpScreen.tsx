import { EMAIL_OTP_LENGTH } from '#/auth/authenticator/constants';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { ContactOtpPage } from './ContactOtpPage';
import { finishEmailEdit } from './contactActions';

export function EditEmailOtpScreen({ route }: ScreenProps<'EditEmailOtp'>) {
  const dispatch = useTypedDispatch();

  return (
    <ContactOtpPage
      texts="settings.editEmail"
      sentCode={route.params}
      codeLength={EMAIL_OTP_LENGTH}
      getStagedValue={({ email }) => email}
      onCommitted={() => dispatch(finishEmailEdit())}
    />
  );
}
