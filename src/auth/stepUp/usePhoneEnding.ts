import { useStepUpPhoneNumberQuery } from './stepUp.generated';

const SHOWN_DIGITS = 4;

/**
 * The last digits of the number on record, where the codes go. Whoever is just changing their number holds the new
 * phone. Asked anew, since it may have been changed on another phone.
 */
export function usePhoneEnding(): string | undefined {
  const { data } = useStepUpPhoneNumberQuery({ fetchPolicy: 'network-only' });
  return data?.customer.phoneNumber?.number.slice(-SHOWN_DIGITS);
}
