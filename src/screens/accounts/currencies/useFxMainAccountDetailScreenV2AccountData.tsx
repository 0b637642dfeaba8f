/*
 * Gathers what a currency's account screen shows: balance, HKD equivalent, interest, action
 * buttons and menu. The main account query supplies the balances, while feature flags and the
 * supported currencies decide what the builders in `fxActions` may offer. The balance handed over
 * by the route stands in until the query gives one, so a figure can be shown at once.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ParamsOf } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { useForeignExchangeSupportedCurrencies } from '#/domain/fx/exchange/useForeignExchangeSupportedCurrencies';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { useMainAccountDetailQuery } from '#/domain/payments/receiving/mainAccountDetail.generated';
import { useRemitCurrencyFeatureFlags } from '#/domain/remit/useRemitCurrencyFeatureFlags';
import { InformationSection } from '../detail/InformationSection';
import type { AccountDetailScreenProps } from '../detail/shell/AccountDetailScreen';
import { useEffectiveInterestRate } from '../interest/useEffectiveInterestRate';
import {
  buildFxActionButtons,
  getFxMainAccountDetailScreenMenuItems,
  MOVE_FUND_TO_INVEST_FX_CURRENCIES,
} from './fxActions';
import { useGetKivAccountLabel } from './useGetKivAccountLabel';

/** What both versions of a currency's screen hand to the account's frame. */
export function useFxMainAccountDetailScreenV2AccountData(
  { id, currencyCode, balance }: ParamsOf<'FxMainAccountDetail'>,
  { showFundsPull = false } = {},
) {
  const t = useTranslation();
  const remitFlags = useRemitCurrencyFeatureFlags();
  const { getKivAccountLabel } = useGetKivAccountLabel();
  // A currency outside the supported list still has its screen, but its exchange buttons are
  // disabled and the exchange entries are missing from the menu.
  const disableMoneyInOutButtons = !useForeignExchangeSupportedCurrencies().includes(currencyCode);
  const {
    data: account,
    isLoading,
    hasError,
    refetch,
  } = useQueryState(useMainAccountDetailQuery(), ({ customer }) => customer.mainAccount);
  // Skipped for currencies that never get an invest button, as nothing else here uses the answer.
  const investments = useInvestmentBalances({ skip: !MOVE_FUND_TO_INVEST_FX_CURRENCIES.includes(currencyCode) });
  // The home screen's answer tells whether there is a button to come, which would move the others aside.
  const known = useGetCustomerInvestmentAccountQuery({ fetchPolicy: 'cache-only' }).data?.customer.investmentAccount;
  // True only when the cache already holds an active investment account. The button then holds its
  // place in a loading state; otherwise it stays out until an id arrives, so customers without an
  // account don't see a button that comes and goes.
  const isInvestmentAwaited = investments.isLoading && isActiveInvestmentAccountStatus(known?.status);
  const interestRate = useEffectiveInterestRate(currencyCode);
  const actualBalance = getCurrencyBalance(currencyCode, account?.currencyBalances);
  // Null while loading and undefined when there is no figure to show, which keeps the two cases
  // apart. For HKD it is dropped below, as it would repeat the balance.
  const hkdEquivalent = isLoading ? null : actualBalance?.balanceHkdEquivalent;

  // `satisfies` checks the fields against the screen's props but keeps their exact types, so
  // callers don't have to treat them as optional. For `investmentAccountId` an id wins, then
  // undefined while one is awaited, then null for none.
  return {
    isLoading,
    hasError,
    // Without an error this resolves to false and sends nothing; only a failed query is asked
    // again.
    refetchQueries: async () => hasError && refetch(),
    id,
    isMainAccount: true,
    name: getKivAccountLabel(currencyCode),
    balance: actualBalance?.balance ?? balance,
    currencyCode,
    backgroundPattern: 'KivAccount',
    showCurrencyFlag: true,
    hkdEquivalent: currencyCode === CurrencyCode.HKD ? undefined : hkdEquivalent,
    interestRate,
    interestEarnedCurrentMonth: actualBalance?.interestEarnedCurrentMonth,
    actionsModuleProps: buildFxActionButtons(t, {
      id,
      currencyCode,
      disableMoneyInOutButtons,
      showFundsPull,
      showRemitButton: remitFlags.From[currencyCode] ?? false,
      investmentAccountId: investments.data?.investmentBalance?.tmAccountId ?? (isInvestmentAwaited ? undefined : null),
    }),
    menuItems: getFxMainAccountDetailScreenMenuItems(t, { id, currencyCode }, disableMoneyInOutButtons),
    informationComponent: <InformationSection account={account} />,
  } satisfies Partial<AccountDetailScreenProps>;
}
