import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

type Options = {
  currencyCode: CurrencyCode;
  tmAccountId: string;
  /** Pays without being asked for. */
  preselectedAccount?: { id: string };
  amount?: number;
  /** The cash may come from another currency. */
  isFxFlowEnabled?: boolean;
  /** The exchange ends without a page of its own. */
  skipFxSuccessScreen?: boolean;
};

/** Moves cash between the customer's deposit accounts and the investment cash account. */
export function useTransferInvestmentCash({ currencyCode, tmAccountId, preselectedAccount, amount }: Options) {
  const cash = { id: tmAccountId, currency: currencyCode };

  return {
    moveToInvestmentCashAccount() {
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
