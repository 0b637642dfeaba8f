import { useState } from 'react';
import { SMS_OTP_LENGTH } from '#/auth/authenticator/constants';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { GetCustomerDocument } from '#/domain/customer/customer.generated';
import { formatContact, formatPhone } from '#/domain/customer/profile/Contact';
import { ContactOtpPage } from './ContactOtpPage';
import { finishPhoneNumberEdit } from './contactActions';

export function EditPhoneNumberOtpScreen({ route }: ScreenProps<'EditPhoneNumberOtp'>) {
  const dispatch = useTypedDispatch();
  const [former] = useState(() => apolloClient.readQuery({ query: GetCustomerDocument })?.customer.phoneNumber);
  const isChanged = !former || formatPhone(former) !== formatContact(route.params.contact);

  return (
    <ContactOtpPage
      texts="settings.editPhoneNumber"
      sentCode={route.params}
      codeLength={SMS_OTP_LENGTH}
      getStagedValue={({ phoneNumber }) => (phoneNumber ? formatPhone(phoneNumber) : undefined)}
      onCommitted={() => dispatch(finishPhoneNumberEdit({ isChanged }))}
    />
  );
}
