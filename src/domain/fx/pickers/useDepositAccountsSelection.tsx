import './texts';
import { combineQueries, needsNoCatch } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { useBonusInterestAccounts } from '#/domain/accounts/data/useBonusInterestAccounts';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { DepositAccountItem } from '#/domain/accounts/pickers/DepositAccountItem';
import { MainAccountItem } from '#/domain/accounts/pickers/MainAccountItem';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import {
  useForeignExchangeSupportedCurrencies,
  useSupportedCurrenciesStatus,
} from '../exchange/useForeignExchangeSupportedCurrencies';
import type { PickerEntry, SectionOptions } from './pickerSections';
import { buildSections, holdingOf } from './pickerSections';
import type { Selection } from './Selection';

const ROW_HEIGHT = 72;

type Options = SectionOptions & { selection?: Partial<Selection>; setSelection: (selection: Selection) => void };

export function useDepositAccountsSelection({ selection, setSelection, ...options }: Options) {
  const t = useTranslation();
  const getCurrencyLabel = useGetCurrencyLabel();
  const { customer, refetch, ...accounts } = useDepositAccounts();
  const investments = useInvestmentBalances({ skip: !options.showInvestAccountSection }).data?.investmentBalance;
  const bonus = useBonusInterestAccounts({ skip: !options.showBonusInterestAccountSection });
  const supportedCurrencies = useForeignExchangeSupportedCurrencies();
  const status = combineQueries(useSupportedCurrenciesStatus(), {
    ...accounts,
    refetch: () => needsNoCatch(refetch()),
  });

  const holdings = {
    balances: customer?.mainAccount.currencyBalances ?? [],
    goals: customer?.subAccounts ?? [],
    investmentCash: investments?.balances ?? [],
    bonusAccounts: bonus.accounts ?? [],
    supportedCurrencies,
  };

  function accountIdOf(entry: PickerEntry) {
    if (typeof entry === 'string' || entry.__typename === 'DepositAccountBalance') return customer?.mainAccount.id;
    return entry.__typename === 'InvestmentBalance' ? investments?.tmAccountId : entry.id;
  }

  function renderItem({ item }: { item: PickerEntry }) {
    const { currency, balance } = holdingOf(item);
    const id = accountIdOf(item);
    if (!id) return null;
    const row = {
      currency,
      balance,
      itemHeight: ROW_HEIGHT,
      isSelected: selection?.id === id && selection.currency === currency,
      onPress: () => setSelection({ id, currency }),
    };

    if (typeof item !== 'string' && item.__typename === 'SubAccount')
      return <DepositAccountItem {...row} account={item} />;
    return <MainAccountItem {...row} title={getCurrencyLabel(currency)} backgroundFlag={currency} />;
  }

  const sections = buildSections(holdings, options).map(({ titleKey, data }) => ({ title: t(titleKey), data }));
  return { sections, renderItem, status };
}
