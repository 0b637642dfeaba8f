/*
 * Opens the deposit opening flow at its input screen. Called without arguments, it leaves the
 * conversion to decide what an undefined denomination becomes.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { convertCurrencyCodeByString } from './convertCurrencyCodeByString';

export function navigateToTimeDepositOpening({ denomination }: { denomination?: string } = {}) {
  NavigationService.navigateWithParams(Routes.TimeDepositOpening, {
    screen: Routes.TimeDepositOpeningInputV2,
    params: { initDenomination: convertCurrencyCodeByString(denomination) },
  });
}
