/*
 * Decides which buttons and menu entries a currency's account offers, and where each one leads.
 * The currency lists state which currencies have which service, and the hooks beside this module
 * read some of them to skip queries or hide offers. The builders are plain functions that call no
 * hooks: the caller passes in the translation function and the flags, and gets new arrays back.
 */
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import type { ActionButtonProps } from '#/components/pressableCard/ActionButton';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { FUNDS_PULL_FX_CURRENCIES } from '#/domain/payments/pulls/pullCurrencies';
import { navigateToCasaStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import './texts';
import '../rules/texts';
import '../home/texts';

const { HKD, USD, CNY, JPY } = CurrencyCode;

export const TIME_DEPOSIT_FX_CURRENCIES: readonly CurrencyCode[] = [HKD, USD];
export const RAMPLET_FX_CURRENCIES: readonly CurrencyCode[] = [HKD, USD];
/**
 * The account data hook also reads this list to decide whether to fetch investment balances, so a
 * currency added here starts that request as well.
 */
export const MOVE_FUND_TO_INVEST_FX_CURRENCIES: readonly CurrencyCode[] = [USD];
/**
 * For these currencies the transfer button takes the place of the sell button, and selling is left
 * to the menu entry.
 */
export const LOCAL_TRANSFER_FX_CURRENCIES: readonly CurrencyCode[] = [USD, CNY];
/**
 * An exclusion list, unlike the ones above: a currency in it gets no remit button even when
 * `showRemitButton` is true.
 */
export const GLOBAL_TRANSFER_FX_CURRENCIES_SKIP: readonly CurrencyCode[] = [JPY];

type Balance = { currencyCode: CurrencyCode; id: string };

/**
 * Presets this balance as the one being bought, so the exchange brings money into it.
 */
export const navigateToMoneyIn = ({ currencyCode: currency, id }: Balance) =>
  NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
    screen: 'ForeignExchangeInputs',
    params: { initBuySelection: { currency, id } },
  });

/**
 * Presets this balance as the one being sold, so the exchange takes money out of it.
 */
export const navigateToMoneyOut = ({ currencyCode: currency, id }: Balance) =>
  NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
    screen: 'ForeignExchangeInputs',
    params: { initSellSelection: { currency, id } },
  });

export const navigateToRamplet = (initDenomination: CurrencyCode) =>
  NavigationService.navigateWithParams(Routes.CasaNewFundStack, {
    screen: 'CasaNewFundDirect',
    params: { initDenomination },
  });

type Options = Balance & {
  /**
   * Covers buying and selling only; the other buttons do not look at it.
   */
  disableMoneyInOutButtons: boolean;
  showRemitButton: boolean;
  showFundsPull: boolean;
  /** Null for a customer without one, and absent while it is on its way. */
  investmentAccountId: string | null | undefined;
};

export function buildFxActionButtons(t: TranslationFunction, options: Options): ActionButtonProps[] {
  const {
    currencyCode,
    disableMoneyInOutButtons: isDisabled,
    showRemitButton,
    showFundsPull,
    investmentAccountId,
  } = options;
  const isIn = (currencies: readonly CurrencyCode[]) => currencies.includes(currencyCode);
  // Gives a list of one button or none, so spreading it adds the button or nothing and the order
  // of the rest stays the same.
  const when = (isOffered: boolean, button: ActionButtonProps) => (isOffered ? [button] : []);
  const isLocal = isIn(LOCAL_TRANSFER_FX_CURRENCIES);

  // Buying comes first and is there for every currency. With funds pull off, USD with remittance
  // on and no investment account gives buy, transfer and remit, while JPY gives buy and sell
  // whatever `showRemitButton` says.
  return [
    { label: t('accounts.fx.action.buy'), icon: 'add', isDisabled, onPress: () => navigateToMoneyIn(options) },
    ...when(!isLocal, {
      label: t('accounts.fx.action.sell'),
      icon: 'minus',
      isDisabled,
      onPress: () => navigateToMoneyOut(options),
    }),
    ...when(isLocal, {
      label: t('accounts.fx.action.transfer'),
      icon: 'bankTransfer',
      onPress: () => NavigationService.navigateWithParams(Routes.TransferActionScreen),
    }),
    ...when(showRemitButton && !isIn(GLOBAL_TRANSFER_FX_CURRENCIES_SKIP), {
      label: t('accounts.fx.action.remit'),
      icon: 'Remit',
      onPress: () => NavigationService.navigateWithParams(Routes.RemitActions),
    }),
    ...when(showFundsPull && isIn(FUNDS_PULL_FX_CURRENCIES), {
      label: t('accounts.fx.action.pull'),
      icon: 'bank',
      onPress: () =>
        NavigationService.navigateWithParams(Routes.PullFundsFlow, { syncData: [{ key: 'currency', value: CNY }] }),
    }),
    ...when(investmentAccountId !== null && isIn(MOVE_FUND_TO_INVEST_FX_CURRENCIES), {
      label: t('accounts.fx.action.invest'),
      icon: 'investments',
      isLoading: investmentAccountId === undefined,
      // While the id is undefined the button is there in its loading state, and the check makes a
      // press do nothing. A null id has already left the button out.
      onPress: () =>
        investmentAccountId &&
        NavigationService.navigateWithParams(Routes.OwnAccountTransferStack, {
          screen: 'OwnAccountTransferFromAccount',
          params: { to: { id: investmentAccountId, currency: currencyCode } },
        }),
    }),
  ];
}

/**
 * Disabled exchanges are left out of the menu, whereas the buy and sell buttons stay in place but
 * disabled.
 */
export function getFxMainAccountDetailScreenMenuItems(
  t: TranslationFunction,
  balance: Balance,
  disableMoneyInOutButtons: boolean,
): MenuItem[] {
  const exchanges = [
    { name: t('accounts.actions.moneyIn.fx'), onPress: () => navigateToMoneyIn(balance) },
    { name: t('accounts.actions.moneyOut.fx'), onPress: () => navigateToMoneyOut(balance) },
  ];
  return [
    { name: t('accounts.general.statement.CTA'), onPress: () => navigateToCasaStatementsScreen() },
    ...(disableMoneyInOutButtons ? [] : exchanges),
  ];
}
