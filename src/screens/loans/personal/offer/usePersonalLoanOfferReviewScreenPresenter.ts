/*
 * Gathers what the offer review screen shows and carries an acceptance from the confirmation popup
 * to its outcome. The application details give the offer id, the offer gives pricing and
 * principal, and these feed the instalment breakdown, so the later inputs stay undefined until the
 * earlier data is there. Accepting submits the offer id; success moves on to the accepted screen,
 * and a refusal is turned into the alert that fits it.
 */
import './texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { describeObstacle, reasonsOf } from '#/domain/loans/obstacles/useBorrowingObstacle';
import { LoanOnCardErrorCodes } from '../../common/errors/loanErrorCodes';
import { usePersonalLoanApplicationDetailsUseCase } from '../application/usePersonalLoanApplicationDetailsUseCase';
import { usePersonalLoanApplicationInstalmentBreakdownUseCase } from '../common/calculator/usePersonalLoanApplicationInstalmentBreakdownUseCase';
import { usePersonalLoanLinesToConsolidateUseCase, usePersonalLoanOfferUseCase } from './offerUseCases';
import { useAcceptPersonalLoanOfferUseCase } from './useAcceptPersonalLoanOfferUseCase';

export function usePersonalLoanOfferReviewScreenPresenter({ applicationId }: { applicationId: string }) {
  const details = usePersonalLoanApplicationDetailsUseCase({ applicationId });
  const offerId = details.data?.balanceConsolidation.approvedOffer?.offerId;
  const offer = usePersonalLoanOfferUseCase({ offerId });
  const lines = usePersonalLoanLinesToConsolidateUseCase();
  // The empty object lets this destructuring work before the offer has data. Spreading an
  // undefined pricing below then adds no fields.
  const { pricing, terms } = offer.data ?? {};
  const { data: instalmentBreakdownData, ...breakdown } = usePersonalLoanApplicationInstalmentBreakdownUseCase({
    ...pricing,
    principal: terms?.principalAmount,
  });
  const confirmation = useIsVisible();
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const submission = useAcceptPersonalLoanOfferUseCase({
    // Replacing the review screen, rather than pushing on top of it, means that going back doesn't
    // return to an offer already accepted.
    onDone: ({ principalAmount: amount }) =>
      NavigationService.replace(Routes.PersonalLoanOfferAcceptedScreen, { loanId: applicationId, amount }),
    // Refusals are matched from the most specific to the least: the overdue code, then obstacle
    // reasons in the additional data, then the bare error code. The first two return, so one
    // refusal opens at most one alert.
    onRefused({ errorCode, additionalData }) {
      if (errorCode === LoanOnCardErrorCodes.DPD21) {
        return openErrorAlert({
          title: t('personalLoan.offer.overdue.title'),
          description: t('personalLoan.offer.overdue.description'),
        });
      }
      const reasons = reasonsOf(additionalData);
      if (reasons.length > 0) return openErrorAlert(describeObstacle(t, reasons));
      // An offer that has ended has a page of its own, which the refresh brings up.
      if (errorCode !== LoanOnCardErrorCodes.CashLoanFeatureNotAvailable)
        openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  function accept() {
    confirmation.hide();
    // There is no offer id until the details have loaded, or when they hold no approved offer, and
    // then nothing is submitted.
    if (offerId) submission.submit({ offerId });
  }

  const showBreakdown = () =>
    NavigationService.navigateWithParams(Routes.PersonalLoanInstalmentBreakdownScreen, { instalmentBreakdownData });

  // The breakdown is left out of the combined state, so its loading or failure doesn't hold back
  // the offer. It has its own loading flag, and showBreakdown stays undefined until there are
  // instalments to show.
  const { isLoading, hasError, refetch } = combineQueries(details, offer, lines);
  return {
    offer: isLoading || hasError ? undefined : offer.data,
    appliedAmount: details.data?.terms.loanAmount,
    lines: lines.data,
    showBreakdown: instalmentBreakdownData.length > 0 ? showBreakdown : undefined,
    isBreakdownLoading: breakdown.isLoading,
    isLoading,
    refetch,
    confirmation,
    accept,
    submission,
    errorAlert,
  };
}
