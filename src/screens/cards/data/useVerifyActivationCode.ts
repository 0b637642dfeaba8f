import { apolloClient } from '#/core/graphql/apolloClient';
import { VerifyActivationCodeDocument, type VerifyActivationCodeQueryVariables } from './cardData.generated';
import { useLoading } from './useLoading';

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
