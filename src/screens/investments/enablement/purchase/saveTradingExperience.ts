/*
 * Sends the customer's yes or no about virtual asset trading to the server.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { SaveVaTradingExperienceDocument } from '#/domain/investments/virtualAssets/virtualAssets.generated';

export async function saveTradingExperience(hasExperience: boolean): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: SaveVaTradingExperienceDocument,
    variables: { input: { hasExperience } },
  });
  // A result without data would otherwise resolve and look like a saved answer.
  if (!data) throw new Error('The answer was not saved.');
}
