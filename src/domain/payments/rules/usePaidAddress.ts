import { useLocale } from '#/core/texts/useLocale';
import { getLocalizedBankName } from '../payees/banks/bankLabels';
import { useAddressText } from '../payees/identifier/useAddressText';
import type { PaymentRule } from './Rule';

/** Says where a planned transfer goes: "Harbour Bank · +852 5550 0104". Empty for a direct debit. */
export function usePaidAddress() {
  const getAddressText = useAddressText();
  const locale = useLocale();
  return ({ toAddress, reference }: Pick<PaymentRule, 'toAddress' | 'reference'>) => {
    if (!toAddress) return '';
    const { account, bank } = toAddress;
    const address = getAddressText(toAddress, bank ? [bank] : []);
    // A phone number can be paid at several banks.
    const where = bank && !account ? `${getLocalizedBankName(bank, locale)} · ${address}` : address;
    return reference ? `${where} · ${reference}` : where;
  };
}
