import '../../../transferOut/titleTexts';
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';

export type MoreMenuItem = { name: string; onPress: () => unknown };

/** Rare things: moving stocks out, taking consent back, closing the account. */
export function useMoreMenuItems(canTransferOut: () => Promise<boolean>): MoreMenuItem[] {
  const t = useTranslation();
  const runInFront = useRunInFront();
  return [
    {
      name: t('investments.stockTransferFlow.title'),
      async onPress() {
        // Whoever may not is told by the check itself, and one that fails leaves the customer here.
        if (await canTransferOut().catch(() => false)) {
          runInFront(() => NavigationService.navigateWithParams(Routes.InvestmentsStockTransferOutFlow));
        }
      },
    },
    {
      name: t('investments.cashAccountDetails.menu.revokeConsent'),
      onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsRevokeConsent),
    },
    {
      name: t('investments.cashAccountDetails.menu.offboarding'),
      onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsOffboardingStack),
    },
  ];
}
