import type { DocumentNode } from '@apollo/client';
import { apolloClient } from '#/core/graphql/apolloClient';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';

/** Asks again for every price of this kind that is on screen, so that the plan cards and the footer agree. */
export const refreshQuotes = (query: DocumentNode) =>
  apolloClient
    .refetchQueries({ include: [query], onQueryUpdated: ({ options }) => options.fetchPolicy !== 'standby' })
    .catch(logInsuranceWarning);
