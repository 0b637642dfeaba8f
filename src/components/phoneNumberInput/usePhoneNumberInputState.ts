import { useState } from 'react';
import { HONG_KONG_DIAL_CODE } from './formatPhoneNumber';
import { type PhoneKind, usePhoneNumberCheck } from './usePhoneNumberCheck';

type Initial = Partial<Record<'initialCode' | 'initialCodeISO2' | 'initialPhoneNumber', string | null>>;

/** The state of a `PhoneNumberInput`, under the names of its props. Send `nationalNumber` to the bank. */
export function usePhoneNumberInputState(
  { initialCode, initialCodeISO2, initialPhoneNumber }: Initial = {},
  kind?: PhoneKind,
) {
  const [phoneNumber, onChangePhoneNumber] = useState(initialPhoneNumber ?? '');
  const [code, setCode] = useState({
    selectedCode: initialCode?.trim().replace(/^(?=\d)/, '+') || HONG_KONG_DIAL_CODE,
    selectedCodeISO2: initialCodeISO2?.trim() || undefined,
  });
  const onSelectCode = (selectedCode: string, selectedCodeISO2?: string) => setCode({ selectedCode, selectedCodeISO2 });

  return {
    phoneNumber,
    onChangePhoneNumber,
    ...code,
    onSelectCode,
    ...usePhoneNumberCheck(code.selectedCode, phoneNumber, kind),
  };
}
