import { unlessSilent } from '#/core/device/unlessSilent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { GetCreditAccountMetadataDocument } from '../credit.generated';
import { navigateToCreditAccountCreationScreen } from './accountNavigation';

/** After this, the line's own page does the waiting. */
const PATIENCE_MS = 2000;

/**
 * Opens the credit line, the application under way or a new one. Waits for the bank's word: a customer who has a
 * credit line must not be asked to apply for one. By then they may have opened something else, and keep it.
 */
export async function openCredit(): Promise<void> {
  const origin = NavigationService.getCurrentRouteName();
  const answer = apolloClient.query({ query: GetCreditAccountMetadataDocument }).then(
    ({ data }) => data?.creditAccountMetadata,
    () => undefined,
  );
  const metadata = await unlessSilent(answer, PATIENCE_MS);
  if (NavigationService.getCurrentRouteName() !== origin) return;

  // Each page shows both a line and an application, and the newer one is for those who have a line.
  // Without an answer, it says so and tries again.
  if (!metadata || metadata.hasActiveCredit) NavigationService.navigateWithParams(Routes.CreditAccountHomeV2);
  else if (metadata.hasPendingApplication) NavigationService.navigateWithParams(Routes.CreditAccountHome);
  else navigateToCreditAccountCreationScreen();
}
