/*
 * Offers the accounts a transfer can be paid from, by giving `useDepositAccountsSelection` one
 * filter per kind of holding. The main account is shown, sub-accounts are not, and the invest
 * section follows `showIcaAccount`.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useForeignExchangeSupportedCurrencies } from '#/domain/fx/exchange/useForeignExchangeSupportedCurrencies';
import { holdingOf } from '#/domain/fx/pickers/pickerSections';
import type { Selection } from '#/domain/fx/pickers/Selection';
import { useDepositAccountsSelection } from '#/domain/fx/pickers/useDepositAccountsSelection';
import { mapAvailableRemitFromCurrencies } from '#/domain/remit/remitCurrencies';
import { useRemitCurrencyFeatureFlags } from '#/domain/remit/useRemitCurrencyFeatureFlags';

type Options = {
  selection?: Partial<Selection>;
  setSelection: (selection: Selection) => void;
  buyCurrency: CurrencyCode;
  showIcaAccount?: boolean;
};

export function useSellCurrencySections({ buyCurrency, showIcaAccount = false, ...choice }: Options) {
  const supported = useForeignExchangeSupportedCurrencies();
  const flags = useRemitCurrencyFeatureFlags();
  return useDepositAccountsSelection({
    ...choice,
    showMainAccountSection: true,
    showSubAccountSection: false,
    showInvestAccountSection: showIcaAccount,
    // Three tests must all pass: with USD as `buyCurrency`, a USD balance drops out at the first.
    // The mapper takes a list, so the balance goes in alone and a non-empty result means yes.
    mainAccountBalanceFilter: (balance) =>
      balance.currencyCode !== buyCurrency &&
      supported.includes(balance.currencyCode) &&
      mapAvailableRemitFromCurrencies([balance], flags, true, choice.selection?.currency).length > 0,
    subAccountsFilter: (goal) => supported.includes(holdingOf(goal).currency),
    // Invest cash is held to one rule here, that it differs from the currency being bought.
    investAccountBalanceFilter: (cash) => holdingOf(cash).currency !== buyCurrency,
  });
}
