import { useEffect, useState } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { HONG_KONG_DIAL_CODE, LOCAL_NUMBER_LENGTH, MAINLAND_MOBILE } from './formatPhoneNumber';

type PhoneLibrary = typeof import('libphonenumber-js/min');

const PLAUSIBLE_NUMBER = /^\d{6,14}$/;

/** The plans also admit Hong Kong's short service numbers, and Mainland ones without their area code. */
const COMPLETE_NUMBERS: Readonly<Record<string, RegExp>> = {
  [HONG_KONG_DIAL_CODE]: new RegExp(`^\\d{${LOCAL_NUMBER_LENGTH}}$`),
  '+86': /^(1[3-9]\d{9}|(?!1[3-9])\d{10,12})$/,
};

/** The numbering plans are large, so they are fetched when a phone field first shows. */
const loadLibrary = () => import('libphonenumber-js/min');

/** A landline is as good as a mobile, unless a code or money is sent to the number. */
export type PhoneKind = 'any' | 'mobile';

/**
 * A landline begins with 2 or 3 in Hong Kong. Under codes that are not named here it passes too: the small plans that
 * are fetched don’t tell the two apart.
 */
const MOBILE_NUMBERS: typeof COMPLETE_NUMBERS = {
  [HONG_KONG_DIAL_CODE]: new RegExp(`^(?![23])\\d{${LOCAL_NUMBER_LENGTH}}$`),
  '+86': MAINLAND_MOBILE,
};

/**
 * Whether a number can exist under its dialling code, and its digits without a national prefix such
 * as the leading 0. Until the plans have arrived only the length is judged; the bank checks again.
 */
export function usePhoneNumberCheck(
  dialCode: string,
  number: string,
  kind: PhoneKind = 'any',
): { isValid: boolean; nationalNumber: string } {
  const [library, setLibrary] = useState<PhoneLibrary>();
  useEffect(() => {
    loadLibrary().then(setLibrary, (error) =>
      Logger.warn('Could not load the numbering plans', { error }, { squad: Squad.FEAS, journey: Journey.SHARED }),
    );
  }, []);

  const code = `+${dialCode.replace('+', '')}`;
  const completeNumbers = kind === 'mobile' ? MOBILE_NUMBERS : COMPLETE_NUMBERS;
  if (completeNumbers[code]?.test(number) === false) return { isValid: false, nationalNumber: number };
  if (!library) return { isValid: PLAUSIBLE_NUMBER.test(number), nationalNumber: number };
  const parsed = library.parsePhoneNumberFromString(code + number);
  return parsed?.isValid()
    ? { isValid: true, nationalNumber: parsed.nationalNumber }
    : { isValid: false, nationalNumber: number };
}
