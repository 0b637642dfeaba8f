import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import { GetUnrespondedNotificationsDocument } from '../alerts.generated';
import { facadeTransInfo } from './useCardFraudNotification';

/** Puts the most pressing question in the place of the screen that waits for its answer. Says whether there is one. */
export async function openUnansweredAlert(): Promise<boolean> {
  const runInFront = startInFront();
  const { data } = await apolloClient.query({ query: GetUnrespondedNotificationsDocument, fetchPolicy: 'no-cache' });
  const first = data?.getUnrespondedNotifications.unrespondedNotificationsList[0];
  if (!first) return false;
  runInFront(() =>
    NavigationService.replace(Routes.TransactionReviewStack, {
      screen: 'TransactionReviewDetails',
      params: facadeTransInfo(first),
    }),
  );
  return true;
}
