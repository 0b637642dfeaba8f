import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useCardFraudNotification } from './fraud/useCardFraudNotification';
import { rememberVerification } from './verification/announcements';
import { useGetRdxPendingRequest } from './verification/useGetRdxPendingRequest';

/** Puts up, over the home screen, what waits for an answer. A verification goes first: its time is running. */
export function CardAlertPrompts() {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const { firstRdxPendingRequest, shouldShowOverlay, loading } = useGetRdxPendingRequest();
  const { firstPrioCNINotification: alert } = useCardFraudNotification();
  const isPushWaiting = useTypedSelector((state) => state.notifications.notificationHandlerAfterAuth !== null);
  const verification = shouldShowOverlay ? firstRdxPendingRequest : undefined;
  const offeredCases = useRef(new Set<string>());

  useEffect(() => {
    const isReviewing = NavigationService.getCurrentRouteName() === Routes.TransactionReviewDetails;
    if (alert && isReviewing) offeredCases.current.add(alert.caseId);
    if (!isFocused || isPushWaiting) return;
    if (verification) {
      dispatch(rememberVerification(verification.stepUpRequestId));
      NavigationService.navigateWithParams(Routes.RdxOobVerification, verification);
    } else if (alert && !loading && !offeredCases.current.has(alert.caseId)) {
      offeredCases.current.add(alert.caseId);
      NavigationService.navigateWithParams(Routes.TransactionReviewStack, {
        screen: 'TransactionReviewDetails',
        params: alert,
      });
    }
  }, [alert, verification, loading, isFocused, isPushWaiting, dispatch]);

  return null;
}
