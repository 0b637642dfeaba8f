import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { type CnpNotificationScope, GqlErrorCodes } from '#/core/graphql/schema.generated';
import {
  CnpNotificationPreferenceDocument,
  CnpTransactionAmountThresholdDocument,
  UpdateCnpNotificationPreferenceDocument,
} from '#/domain/notifications/settings.generated';

export const CNPTransactionType = { AUTHENTICATED: 'AUTHENTICATED', NOT_AUTHENTICATED: 'NOT_AUTHENTICATED' } as const;
export type CNPTransactionType = (typeof CNPTransactionType)[keyof typeof CNPTransactionType];

export type CnpChoice = {
  authenticated: CnpNotificationScope;
  notAuthenticated: CnpNotificationScope;
  thresholdAmount: number;
};

/** In Hong Kong dollars. */
export const THRESHOLDS = [100, 500, 1000, 5000] as const;

/** Writes the accepted choice into the cache: reading it again would take the page away meanwhile. */
export async function saveCnpChoice(input: CnpChoice): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: UpdateCnpNotificationPreferenceDocument,
    variables: { input },
  });
  if (!data) throw new AppError(GqlErrorCodes.UnknownError, { debugMessage: 'The preference was not confirmed.' });

  const { thresholdAmount: amount, ...scopes } = input;
  apolloClient.writeQuery({
    query: CnpNotificationPreferenceDocument,
    data: { cnpNotificationPreference: { __typename: 'CnpNotificationPreference', ...scopes } },
  });
  apolloClient.writeQuery({
    query: CnpTransactionAmountThresholdDocument,
    data: { cnpTransactionAmountThreshold: { __typename: 'CnpTransactionAmountThreshold', amount } },
  });
}
