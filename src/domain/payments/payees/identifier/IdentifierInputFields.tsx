import type { ComponentProps } from 'react';
import type { PayeeIdentifier } from '../model/Payee';
import { BankIdentifierInput } from './BankIdentifierInput';
import { EmailIdentifierInput, FpsIdIdentifierInput, PhoneIdentifierInput } from './ProxyInputs';

type Props = ComponentProps<typeof BankIdentifierInput> & { onSubmit?: () => void };

/** The fields for whichever kind of identifier the state holds. */
export function IdentifierInputFields({ onSubmit, ...props }: Props) {
  const { state, isDisabled } = props;
  const { phoneNumber, email, fpsId } = state.identifier;
  const field = {
    isDisabled,
    onSubmit,
    errorMessage: state.errorMessage,
    onEndOfEditing: () => state.setEditedField(undefined),
    setIdentifier(identifier: PayeeIdentifier) {
      state.setEditedField('address');
      state.setIdentifier(identifier);
    },
  };

  if (phoneNumber)
    return <PhoneIdentifierInput {...field} phoneNumber={phoneNumber} kivCustomerName={state.kivCustomerName} />;
  if (typeof email === 'string') return <EmailIdentifierInput {...field} email={email} />;
  if (typeof fpsId === 'string') return <FpsIdIdentifierInput {...field} fpsId={fpsId} />;
  return <BankIdentifierInput {...props} />;
}
