import { apolloClient } from '#/core/graphql/apolloClient';
import {
  VerifyActivationCodeDocument,
  type VerifyActivationCodeQueryVariables,
} from '#/domain/cards/data/cardData.generated';
import { useLoading } from '#/domain/cards/data/useLoading';

export function useVerifyActivationCode() {
  const { isLoading, track } = useLoading();

  const verifyActivationCode = (variables: VerifyActivationCodeQueryVariables) =>
    track(async () => {
      const { data } = await apolloClient.query({
        query: VerifyActivationCodeDocument,
        variables,
        fetchPolicy: 'no-cache',
      });
      return data?.verifyActivationCode ?? false;
    });

  return { isLoading, verifyActivationCode };
}
