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

const noAnswer = () => new AppError(GqlErrorCodes.UnknownError, { debugMessage: 'The preference was not confirmed.' });

/** As the bank has it, also for the page: another phone may have changed it since that was opened. */
export function readCnpChoice() {
  const fetchPolicy = 'network-only';
  return Promise.all([
    apolloClient.query({ query: CnpNotificationPreferenceDocument, fetchPolicy }),
    apolloClient.query({ query: CnpTransactionAmountThresholdDocument, fetchPolicy }),
  ]);
}

/**
 * Changes what is given, and leaves the rest as the bank has it. Both kinds share one amount: when another window has
 * changed the `shownAmount`, the customer sees that one before they replace it.
 */
export async function saveCnpChoice(changes: Partial<CnpChoice>, shownAmount?: number): Promise<void> {
  const [scopes, threshold] = await readCnpChoice();
  const { authenticated, notAuthenticated } = { ...scopes.data?.cnpNotificationPreference, ...changes };
  if (!authenticated || !notAuthenticated || !threshold.data) throw noAnswer();
  const savedAmount = threshold.data.cnpTransactionAmountThreshold?.amount ?? THRESHOLDS[0];
  const { thresholdAmount = savedAmount } = changes;
  if (thresholdAmount !== savedAmount && savedAmount !== (shownAmount ?? savedAmount))
    throw new AppError(GqlErrorCodes.AnswersChanged);

  const { data } = await apolloClient.mutate({
    mutation: UpdateCnpNotificationPreferenceDocument,
    variables: { input: { authenticated, notAuthenticated, thresholdAmount } },
  });
  if (!data) throw noAnswer();

  // Reading them once more could fail, and the page would show the former choice.
  apolloClient.writeQuery({
    query: CnpNotificationPreferenceDocument,
    data: {
      cnpNotificationPreference: { __typename: 'CnpNotificationPreference', authenticated, notAuthenticated },
    },
  });
  apolloClient.writeQuery({
    query: CnpTransactionAmountThresholdDocument,
    data: {
      cnpTransactionAmountThreshold: { __typename: 'CnpTransactionAmountThreshold', amount: thresholdAmount },
    },
  });
}
