import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/** Where a purchase ends. Back from there never leads to the product page. */
export const showInsuranceHub = () => NavigationService.popTo(Routes.InsuranceHub);
