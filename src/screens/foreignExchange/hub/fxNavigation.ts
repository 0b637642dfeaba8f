import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { ForeignExchangeInputExchangeType } from '#/domain/fx/exchange/ForeignExchangeInputExchangeType';
import { ZUZUV_OVUV } from './getForeignExchange';

export const navigateToFxFlowRecurringBuy = () =>
  NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
    screen: 'ForeignExchangeInputs',
    params: { exchangeType: ForeignExchangeInputExchangeType.RECURRING },
  });

export const navigateToPriceAlerts = () => NavigationService.navigateWithParams(Routes.ForeignExchangePriceAlerts);

export const navigateToFxAccounts = () => NavigationService.navigateWithParams(Routes.ForeignExchangeAccounts);

/** `accountId` is always the main account's: a locked balance is found by its type. */
export function onFxHubAccountItemClicked(
  type: string | undefined,
  currencyCode: CurrencyCode,
  balance: number,
  accountId: string,
) {
  if (type === ZUZUV_OVUV)
    NavigationService.navigateWithParams(Routes.ZuzuvOvuvAccount, { denomination: currencyCode });
  else NavigationService.navigateWithParams(Routes.FxMainAccountDetail, { id: accountId, currencyCode, balance });
}
