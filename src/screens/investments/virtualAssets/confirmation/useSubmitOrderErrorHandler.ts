/*
 * Turns two known refusals of a plan into alerts and throws anything else back to the caller,
 * which therefore has to handle what this doesn't.
 */
import '../../investmentErrorTexts';
import './texts';
import { ErrorService } from '#/core/errors/ErrorService';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentGqlErrorCodes } from '../../InvestmentErrors';

type Input = {
  openErrorAlert: (options: ErrorAlertOptions) => void;
  closeConfirmModal: () => void;
  dismissErrorAlert: () => void;
};

export function useSubmitOrderErrorHandler({ openErrorAlert, closeConfirmModal, dismissErrorAlert }: Input) {
  const t = useTranslation();

  /** Answers the refusals that have a way on, and throws the others. */
  function handleSubmitOrderError(error: unknown): void {
    const errorCode = ErrorService.getErrorCode(error);
    // This alert has its own title and description and offers no way to the plans, unlike the one
    // for a duplicate.
    if (errorCode === InvestmentGqlErrorCodes.investmentRuleUpdateUnavailable) {
      openErrorAlert({
        title: t('investments.errors.ERR_IAMS_098.title'),
        description: t('investments.errors.ERR_IAMS_098.VA.description'),
      });
      return;
    }
    // From here on the asset already has a plan, so the customer is offered a look at it.
    if (errorCode !== InvestmentGqlErrorCodes.duplicateDigitalAssetProductCodeForInvestmentRule) throw error;
    openErrorAlert({
      errorCodeToTranslate: errorCode,
      primaryButton: {
        label: t('investments.va.buy.error.viewCurrentRecurringPlan.cta'),
        // The alert and the confirmation are closed before navigating, so neither is left open
        // over the list of plans.
        onPress() {
          dismissErrorAlert();
          closeConfirmModal();
          NavigationService.navigateWithParams(Routes.InvestmentRulesV2);
        },
      },
      secondaryButton: { label: t('common.cta.cancel'), onPress: dismissErrorAlert },
    });
  }

  return { handleSubmitOrderError };
}
