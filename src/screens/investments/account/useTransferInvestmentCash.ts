import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

type Options = {
  currencyCode: CurrencyCode;
  tmAccountId: string;
  /** Pays without being asked for. */
  preselectedAccount?: { id: string };
  amount?: number;
  /** Without an account that holds it, the cash is bought with another currency. */
  isFxFlowEnabled?: boolean;
  /** The exchange ends without a page of its own. */
  skipFxSuccessScreen?: boolean;
};

/** Moves cash between the customer's deposit accounts and the investment cash account. */
export function useTransferInvestmentCash({
  currencyCode,
  tmAccountId,
  preselectedAccount,
  amount,
  isFxFlowEnabled,
  skipFxSuccessScreen,
}: Options) {
  const cash = { id: tmAccountId, currency: currencyCode };

  const exchange = () =>
    NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
      screen: 'ForeignExchangeInputs',
      params: {
        initBuySelection: { ...cash, isStaticAccount: true, defaultAmount: amount },
        skipSuccessScreen: skipFxSuccessScreen,
        onCompleteFlow: skipFxSuccessScreen ? NavigationService.goBack : undefined,
      },
    });

  return {
    moveToInvestmentCashAccount() {
      if (isFxFlowEnabled && !preselectedAccount) return exchange();
      const from = preselectedAccount && { id: preselectedAccount.id, currency: currencyCode };
      NavigationService.navigateWithParams(
        Routes.OwnAccountTransferStack,
        from
          ? { screen: Routes.OwnAccountTransferInput, params: { from, to: cash, amount } }
          : { screen: Routes.OwnAccountTransferFromAccount, params: { to: cash, amount } },
      );
    },
    moveFromInvestmentCashAccount() {
      NavigationService.navigateWithParams(Routes.OwnAccountTransferStack, {
        screen: Routes.OwnAccountTransferToAccount,
        params: { from: cash },
      });
    },
  };
}
