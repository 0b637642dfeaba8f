import { useCurrencyText } from '#/domain/accounts/data/currencyTexts';

/** The name of the customer's account in a currency, such as "Kiv USD account". */
export function useGetKivAccountLabel() {
  const getKivAccountLabel = useCurrencyText('accounts.fx.kivAccount.label.', 'useGetKivAccountLabel');
  return { getKivAccountLabel };
}
