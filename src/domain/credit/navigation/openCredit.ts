import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { GetCreditAccountMetadataDocument } from '../credit.generated';

/**
 * Opens the credit line, the application under way or a new one. Waits for the bank's word: a customer who has a
 * credit line must not be asked to apply for one. By then they may have opened something else, and keep it.
 */
export async function openCredit(): Promise<void> {
  const origin = NavigationService.getCurrentRouteName();
  const { data } = await apolloClient.query({ query: GetCreditAccountMetadataDocument });
  if (NavigationService.getCurrentRouteName() !== origin) return;

  if (data?.creditAccountMetadata.hasActiveCredit) NavigationService.navigateWithParams(Routes.CreditAccountHomeV2);
  else if (data?.creditAccountMetadata.hasPendingApplication)
    NavigationService.navigateWithParams(Routes.CreditAccountHome);
  else NavigationService.navigateWithParams(Routes.CreditAccountCreationHome);
}
