import './texts';
import '../model/texts';
import { useState } from 'react';
import { PhoneNumberInput } from '#/components/phoneNumberInput/PhoneNumberInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput, type TextInputProps } from '#/designKit/textInput/TextInput';
import { toPlainText } from '#/platform/keyboard/plainText';
import type { PayeeIdentifier, PhoneNumber } from '../model/Payee';

type FieldProps = Pick<TextInputProps, 'onEndOfEditing' | 'errorMessage' | 'onFocus' | 'isDisabled' | 'onSubmit'> & {
  setIdentifier: (identifier: PayeeIdentifier) => void;
};

export function EmailIdentifierInput({ email, setIdentifier, ...field }: FieldProps & { email: string }) {
  const t = useTranslation();
  return (
    <TextInput
      {...field}
      title={t('payment.payee.addNewEmail.textInput.placeholder')}
      value={email}
      onChangeText={(text) => setIdentifier({ email: text })}
      keyboardType="email-address"
      returnKeyType="done"
      autoCapitalize="none"
      autoCorrect={false}
    />
  );
}

export function FpsIdIdentifierInput({ fpsId, setIdentifier, ...field }: FieldProps & { fpsId: string }) {
  const t = useTranslation();
  return (
    <TextInput
      {...field}
      title={t('payment.payee.addNewFpsAccount.drawer.placeholder')}
      value={fpsId}
      onChangeText={(text) => setIdentifier({ fpsId: toPlainText(text).replace(/\D/g, '') })}
      keyboardType="number-pad"
      returnKeyType="done"
    />
  );
}

type PhoneProps = FieldProps & { phoneNumber: PhoneNumber; kivCustomerName?: string };

export function PhoneIdentifierInput({
  phoneNumber,
  kivCustomerName,
  setIdentifier,
  onFocus: _,
  onEndOfEditing,
  ...field
}: PhoneProps) {
  const t = useTranslation();
  const [region, setRegion] = useState<string>();
  return (
    <PhoneNumberInput
      {...field}
      label={t('payment.payment.identifierType.phone')}
      phoneNumber={phoneNumber.number}
      selectedCode={phoneNumber.countryCode}
      selectedCodeISO2={region}
      onChangePhoneNumber={(number, countryCode) => setIdentifier({ phoneNumber: { countryCode, number } })}
      onSelectCode={(countryCode, chosenRegion) => {
        setRegion(chosenRegion);
        setIdentifier({ phoneNumber: { ...phoneNumber, countryCode } });
        onEndOfEditing?.();
      }}
      onBlur={onEndOfEditing}
      helperText={kivCustomerName && t('payment.payee.banksWithKiv', { name: kivCustomerName })}
    />
  );
}
