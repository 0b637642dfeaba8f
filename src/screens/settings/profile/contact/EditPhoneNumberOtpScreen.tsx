import { SMS_OTP_LENGTH } from '#/auth/authenticator/constants';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { formatPhone } from '#/domain/customer/profile/Contact';
import { ContactOtpPage } from './ContactOtpPage';
import { finishPhoneNumberEdit } from './contactActions';

export function EditPhoneNumberOtpScreen({ route }: ScreenProps<'EditPhoneNumberOtp'>) {
  const dispatch = useTypedDispatch();
  const { isChanged, ...sentCode } = route.params;

  return (
    <ContactOtpPage
      texts="settings.editPhoneNumber"
      sentCode={sentCode}
      codeLength={SMS_OTP_LENGTH}
      getStagedValue={({ phoneNumber }) => (phoneNumber ? formatPhone(phoneNumber) : undefined)}
      onCommitted={() => dispatch(finishPhoneNumberEdit({ isChanged }))}
    />
  );
}
