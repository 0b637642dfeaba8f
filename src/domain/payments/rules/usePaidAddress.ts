import { useAddressText } from '../payees/identifier/useAddressText';
import type { PaymentRule } from './Rule';

/** Says where a planned transfer goes. Empty for a direct debit. */
export function usePaidAddress() {
  const getAddressText = useAddressText();
  return ({ toAddress }: Pick<PaymentRule, 'toAddress'>) =>
    toAddress ? getAddressText(toAddress, toAddress.bank ? [toAddress.bank] : []) : '';
}
