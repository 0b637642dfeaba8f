/*
 * Asks for the customer's stored push preferences and passes one combined flag to the marketing
 * cloud SDK. A failure is logged and goes no further.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { marketingCloudSdk } from '#/platform/engagement/marketingCloudSdk';
import { MarketingCloudPushInfoDocument } from './push.generated';

/** Aligns the marketing cloud's own push with what the customer has told the bank. Never fails. */
export async function updateSFMCPushNotificationPermission({
  marketingConsentPushEnabled,
}: {
  marketingConsentPushEnabled?: boolean;
}): Promise<void> {
  try {
    // `network-only` asks the server even when the cache has an answer. With `none` a GraphQL
    // error rejects, and so ends in the catch below.
    const { data } = await apolloClient.query({
      query: MarketingCloudPushInfoDocument,
      fetchPolicy: 'network-only',
      errorPolicy: 'none',
    });
    const { pushEnabled, marketingConsents } = data.customer.preferences;
    marketingCloudSdk.setPushEnabled(marketingConsentPushEnabled || marketingConsents.push || pushEnabled);
  } catch (error) {
    Logger.error(
      error,
      { debugMessage: 'Failed to update SFMC notification permission.' },
      { squad: Squad.MARKETING_TECH, journey: Journey.UPDATE_PUSH_STATUS },
    );
  }
}
