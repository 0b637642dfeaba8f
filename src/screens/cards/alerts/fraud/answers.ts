import { config } from '#/core/config/config';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import type { AppThunk } from '#/core/state/types';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { GET_CARD_TAG, refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { GetUnrespondedNotificationsDocument } from '../alerts.generated';
import { GetTransactionReviewStatusDocument, UpdateTransactionFraudStatusDocument } from './fraud.generated';
import type { RiskLevel } from './RiskLevel';
import { TransactionReviewAppErrorCodes } from './TransactionReviewErrors';
import { setIsCallNowPopupVisible, setIsLoadingApi } from './transactionReviewSlice';

type Answer = AppThunk<Promise<void>>;

function refetchReviewStatus() {
  apolloClient
    .refetchQueries({ include: [GetTransactionReviewStatusDocument] })
    .catch((error: unknown) => Logger.error(error, {}, GET_CARD_TAG));
}

/** The answered case leaves the waiting ones at once, so that the home screen cannot put it up again. */
function refreshAfterAnswer(caseId: string) {
  apolloClient.cache.updateQuery({ query: GetUnrespondedNotificationsDocument }, (data) => {
    if (!data) return undefined;
    const waiting = data.getUnrespondedNotifications;
    const unrespondedNotificationsList = waiting.unrespondedNotificationsList.filter((each) => each.caseId !== caseId);
    return { getUnrespondedNotifications: { ...waiting, unrespondedNotificationsList } };
  });
  void refetchCardAccountInfo();
  refetchReviewStatus();
}

const submitTransactionReview =
  (caseId: string, transactionId: string, isFraud: boolean, callNow: boolean): Answer =>
  async (dispatch) => {
    dispatch(setIsLoadingApi(true));
    try {
      await dispatch(performTmxProfiling());
      // A report ends the card for good.
      const { data } = await settleDeed(() =>
        apolloClient.mutate({
          mutation: UpdateTransactionFraudStatusDocument,
          variables: { input: { transactionId, caseId, isFraud, callNow } },
        }),
      );
      if (data?.updateFraudCaseStatus !== true) {
        // A report from another window stands, and the page has to say so instead of asking for ever.
        refetchReviewStatus();
        throw new AppError(TransactionReviewAppErrorCodes.updateFrdTransactionFailed, {
          debugMessage: 'Fraud service returned feedback status false',
        });
      }
      refreshAfterAnswer(caseId);
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

export const submitTransactionApproved =
  (caseId: string, transactionId: string, riskLevel?: RiskLevel): Answer =>
  async (dispatch) => {
    const runInFront = startInFront();
    await dispatch(submitTransactionReview(caseId, transactionId, false, false));
    runInFront(() => NavigationService.navigateWithParams(Routes.TransactionReviewApproved, { riskLevel }));
  };

export const submitTransactionRejectedCallNow =
  (caseId: string, transactionId: string): Answer =>
  async (dispatch) => {
    await dispatch(submitTransactionReview(caseId, transactionId, true, true));
    if (!config.enableSpikeDataCall) dispatch(setIsCallNowPopupVisible(true));
  };

export const submitTransactionRejectedCallLater =
  (caseId: string, transactionId: string): Answer =>
  async (dispatch) => {
    const runInFront = startInFront();
    await dispatch(submitTransactionReview(caseId, transactionId, true, false));
    runInFront(() =>
      NavigationService.navigateWithParams(Routes.TransactionReviewRejectedLater, { caseId, transactionId }),
    );
  };

export const submitTransactionPreviouslyRejected = (caseId: string, transactionId: string): Answer =>
  submitTransactionReview(caseId, transactionId, true, false);
