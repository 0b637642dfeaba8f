import { useForeignExchangeSupportedCurrencies } from '../exchange/useForeignExchangeSupportedCurrencies';
import type { PickerEntry } from './pickerSections';
import { holdingOf } from './pickerSections';
import type { Selection } from './Selection';
import { useDepositAccountsSelection } from './useDepositAccountsSelection';

type Options = {
  selection?: Partial<Selection>;
  pairedSelection?: Selection;
  setSelection: (selection: Selection) => void;
  showAvailableForRemit?: boolean;
};

/** What one side of an exchange can be. A fixed other side keeps its currency to itself. */
export function useCurrencySections({ pairedSelection, ...options }: Options) {
  const supported = useForeignExchangeSupportedCurrencies();
  const taken = pairedSelection?.isStaticAccount ? pairedSelection.currency : undefined;
  function passes(entry: PickerEntry) {
    const { currency } = holdingOf(entry);
    return supported.includes(currency) && currency !== taken;
  }

  return useDepositAccountsSelection({
    ...options,
    showMainAccountSection: true,
    showInvestAccountSection: true,
    showNonActiveDenominationSection: true,
    mainAccountBalanceFilter: passes,
    subAccountsFilter: passes,
    investAccountBalanceFilter: passes,
    nonActiveDenominationFilter: passes,
  });
}
