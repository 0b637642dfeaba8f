import { apolloClient } from '#/core/graphql/apolloClient';
import { CvpProgramDataDocument, UnlimitedCashbackInfoDocument } from './programme.generated';

export const refetchCVP3RewardInfo = () =>
  apolloClient.query({ query: CvpProgramDataDocument, fetchPolicy: 'network-only' });

/** The figures change with every balance, so they are read again only once a screen has asked for them. */
export async function refetchUnlimitedCashbackInfo(): Promise<void> {
  const query = UnlimitedCashbackInfoDocument;
  if (apolloClient.readQuery({ query })) await apolloClient.query({ query, fetchPolicy: 'network-only' });
}
