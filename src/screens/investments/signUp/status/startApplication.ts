import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';

/** Opens the form where the customer left off, or at its first page. */
export const startApplication = (): AppThunk<Promise<void>> => async () => {
  NavigationService.navigateWithParams(Routes.InvestmentsSignupPendingStack);
};
